/*
 * Creates foods and recipes of the member's own, from an input or as a copy of one already in the
 * store, and opens the result in the details view. Both ways of creating note the open meal, save,
 * reload the member's list, and open the item only if that meal is still the open one. Duplicating
 * finds the original in the store, turns it into an input and hands it to the matching create
 * action, so the same check applies.
 */
import {
  getNewUserFoodItemInputFromExistingFoodItem,
  getNewUserRecipeInputFromExistingRecipe,
} from '@/data/foodItems/copyUserFood';
import { createClientId } from '@/data/foodItems/createClientId';
import { createRecipe, createUserFood } from '@/data/foodItems/createUserFood';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import {
  convertUserRecipeToUserRecipeWithMacros,
  mapUserFoodItemToFoodItemResult,
  mapUserRecipeToFoodItemResult,
} from '@/data/foodItems/userFoods';
import type { FoodItemSourceType } from '@/data/gql/enums';
import { logger } from '@/lib/instrumentation/logger';

import type { MissingItems } from './createMissingItems';
import { getItemInMeal } from './getItemInMeal';
import type { NewUserFoods } from './LoggingWithMacrosActions';
import type { GetLoggingState } from './LoggingWithMacrosStore';

const STORE = 'useLoggingWithMacrosState';

/**
 * The item gets a client id of its own each time, so the id that the mapping gave it is not
 * carried into the meal. The given item itself stays unchanged.
 */
const withSource = (item: FoodItemResult, source: FoodItemSourceType) => ({
  ...item,
  id: createClientId(),
  source,
});

/** Foods and recipes that become the member's own. Each opens once it is there, if the meal is still open. */
export function createNewUserFoods(get: GetLoggingState, missingItems: MissingItems): NewUserFoods {
  return {
    async createCustomFoodItem(list, input, source, draft) {
      // Has to be taken before the first await, while the meal the member is working on is still
      // open. Called after the save, it tells whether that is still so.
      const isWanted = missingItems.followOpenMeal(list);
      // A food that is made from one of the meal takes its place there: both would count it twice.
      const replacesItemId = getItemInMeal(get())?.id;
      posthogCaptureMacroTrackingEvent('Recipe Creation - Initialized');
      const food = await createUserFood(draft, input);
      posthogCaptureMacroTrackingEvent('Recipe Creation - Completed');
      // The reload comes before the check below: the new food belongs to the member's list even if
      // the meal was closed meanwhile.
      await get().loadUserFoodItems({ haveChanged: true });
      // Leaving here undoes nothing. A food that was saved stays saved and merely does not open.
      if (!food || !isWanted()) return;
      const item = withSource(mapUserFoodItemToFoodItemResult(food), source);
      await get().openFoodItemDetails(list, item, 'myFoodsCustomFoodItem', { replacesItemId });
    },

    async createUserRecipe(list, input, source, draft) {
      const isWanted = missingItems.followOpenMeal(list);
      posthogCaptureMacroTrackingEvent('Recipe Creation - Initialized');
      const recipe = await createRecipe(draft, input);
      posthogCaptureMacroTrackingEvent('Recipe Creation - Completed');
      await get().loadUserRecipes({ haveChanged: true });
      // The recipes tab is chosen before the check, so the member finds it selected even when the
      // recipe does not open.
      get().updateSelectedCustomTabMode('recipes');
      if (!recipe || !isWanted()) return;
      const item = mapUserRecipeToFoodItemResult(convertUserRecipeToUserRecipeWithMacros(recipe));
      // Unlike a custom food, a recipe is opened without naming an item of the meal that it
      // replaces.
      await get().openFoodItemDetails(list, withSource(item, source), 'myFoodsCustomRecipe');
    },

    async duplicateCustomFoodItem(list, id, source) {
      posthogCaptureMacroTrackingEvent('Duplicate Custom Food Item - Initiated');
      // Looks only among the foods already loaded into the store. An id that is not there is
      // logged, and nothing is created.
      const food = get().usersCustomFoodItems.find(({ userFoodItemId }) => userFoodItemId === id);
      if (!food) {
        logger.error(`[${STORE}.duplicateUserFoodItem] No matching user food item found`);
        return;
      }
      const input = getNewUserFoodItemInputFromExistingFoodItem(food);
      // The draft name depends on the id alone: copying 'abc' gives 'copy of abc' each time. The
      // copy then opens just like a food made from scratch.
      await get().createCustomFoodItem(list, input, source, `copy of ${id}`);
      posthogCaptureMacroTrackingEvent('Duplicate Custom Food Item - Succeeded');
    },

    async duplicateUserRecipe(list, id, source) {
      posthogCaptureMacroTrackingEvent('Duplicate Custom Recipe - Initiated');
      const recipe = get().usersRecipes.find(({ recipeId }) => recipeId === id);
      if (!recipe) {
        logger.error(`[${STORE}.duplicateUserRecipe] No matching user recipe found`);
        return;
      }
      // The recipe becomes an input for a new one; the original in the store is only read.
      const input = getNewUserRecipeInputFromExistingRecipe(recipe);
      await get().createUserRecipe(list, input, source, `copy of ${id}`);
      posthogCaptureMacroTrackingEvent('Duplicate Custom Recipe - Succeeded');
    },
  };
}
