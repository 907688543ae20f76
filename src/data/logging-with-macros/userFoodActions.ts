/*
 * Gathers the actions for the member's own foods and recipes into one object: loading is written
 * here, while forms, copies and deletions come from their own factories. The loads return no list;
 * the caches tell their subscribers.
 */
import { usersFoodItemsManager, usersRecipesManager } from '@/data/foodItems/loggingDataCaches';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';

import type { MissingItems } from './createMissingItems';
import { createUserFoodDeletions } from './deletedUserFoods';
import type { LoggingWithMacrosFormActions } from './LoggingWithMacrosActions';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';
import { createNewUserFoods } from './newUserFoods';
import { createUserFoodForms } from './userFoodForms';

/**
 * `missingItems` is passed on to the three factories, so that they share one record of running
 * lookups.
 */
export const createUserFoodActions = (
  set: SetLoggingState,
  get: GetLoggingState,
  missingItems: MissingItems,
): LoggingWithMacrosFormActions => ({
  async loadUserFoodItems({ haveChanged = false } = {}) {
    // Has to come before the load, which may otherwise be answered by the list it already has.
    if (haveChanged) usersFoodItemsManager.invalidateCache();
    await usersFoodItemsManager.load();
    posthogCaptureMacroTrackingEvent('User Food Items Loaded');
  },
  async loadUserRecipes({ haveChanged = false } = {}) {
    if (haveChanged) usersRecipesManager.invalidateCache();
    await usersRecipesManager.load();
    posthogCaptureMacroTrackingEvent('User Recipes Loaded');
  },
  updateSelectedCustomTabMode: (selectedCustomTabMode) => set({ selectedCustomTabMode }),
  ...createUserFoodForms(set, get, missingItems),
  ...createNewUserFoods(get, missingItems),
  ...createUserFoodDeletions(get, missingItems),
});
