/*
 * Takes the current values of two caches in the shape that the panel state has.
 */
import { usersFoodItemsManager, usersRecipesManager } from '@/data/foodItems/loggingDataCaches';

import type { LoggingWithMacrosPanelState } from './LoggingWithMacrosState';

type UserFoods = Pick<LoggingWithMacrosPanelState, 'usersCustomFoodItems' | 'usersRecipes'>;

/**
 * One shared array, so that repeated reads without a value give the same reference.
 */
const NONE: never[] = [];

/** The member's own foods as they are known now. */
export const getUserFoods = (): UserFoods => ({
  usersCustomFoodItems: usersFoodItemsManager.getResult().value ?? NONE,
  usersRecipes: usersRecipesManager.getResult().value ?? NONE,
});
