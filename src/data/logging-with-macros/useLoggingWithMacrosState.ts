/*
 * Builds the one store behind the meal screens by spreading the start state and groups of actions
 * into a single object. The groups know each other only through `set`, `get` and the two helpers
 * they share.
 */
import { usersFoodItemsManager, usersRecipesManager } from '@/data/foodItems/loggingDataCaches';
import { createMemberStore } from '@/lib/memberStore';

import { createAiActions } from './aiActions';
import { createDerived } from './createDerived';
import { createInitialState } from './createInitialState';
import { createMissingItems } from './createMissingItems';
import { createTitleRegeneration } from './createTitleRegeneration';
import { getUserFoods } from './getUserFoods';
import { createItemActions } from './itemActions';
import type { LoggingWithMacrosStore } from './LoggingWithMacrosStore';
import { createMealActions } from './mealActions';
import { createSavingActions } from './savingActions';
import { createSearchActions } from './searchActions';
import { createUserFoodActions } from './userFoodActions';

/** The meal that is put together or changed, with all that its screens show and do. They keep nothing of their own. */
export const useLoggingWithMacrosState = createMemberStore<LoggingWithMacrosStore>(
  'mealLogging',
  (set, get, store) => {
    // Comes first because the helper for missing items needs it. Its `follow` then hears of every
    // change of the store, whichever action made it.
    const titleRegeneration = createTitleRegeneration(set, get);
    store.subscribe(titleRegeneration.follow);
    // A single instance for all groups, so that saving can wait for lookups that another group has
    // started.
    const missingItems = createMissingItems(set, get, titleRegeneration);
    return {
      ...createInitialState(),
      ...createMealActions(set, get, titleRegeneration, missingItems),
      ...createItemActions(set, get, missingItems),
      ...createSavingActions(set, get, missingItems),
      ...createSearchActions(set, get),
      ...createAiActions(set, get, missingItems),
      ...createUserFoodActions(set, get, missingItems),
      derived: createDerived(get),
    };
  },
);

/**
 * Merges the present lists into the store whenever either cache reports a change, so the load
 * actions need not set them.
 */
const followUserFoods = () => useLoggingWithMacrosState.setState(getUserFoods());
usersFoodItemsManager.subscribe(followUserFoods);
usersRecipesManager.subscribe(followUserFoods);
