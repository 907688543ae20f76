/*
 * Saves the recipe form, as a new recipe if none was given and else as a change to the given one.
 * `send` waits for ingredients that are still being added, then writes, and throws on failure. The
 * hook around it closes the form, or reports the error and leaves the form as it is.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { createClientId } from '@/data/foodItems/createClientId';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { updateRecipe } from '@/data/foodItems/updateRecipe';
import type { UserRecipe } from '@/data/foodItems/userFoods';
import { FoodItemSourceType } from '@/data/gql/enums';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';

import {
  getNewUserRecipeInputFromFormValues,
  getUpdateUserRecipeInputFromFormValues,
  type RecipeFormValues,
} from './recipeValues';
import { useIsOpen } from './useIsOpen';

async function send(recipe: UserRecipe | null, values: RecipeFormValues, draft: string): Promise<void> {
  const { createUserRecipe, loadUserRecipes, waitForAddedItems } = useLoggingWithMacrosState.getState();
  await waitForAddedItems();
  // Read again after the wait: the state taken above is a snapshot and would lack the ingredients
  // that have arrived since.
  const { recipeFormIngredients } = useLoggingWithMacrosState.getState();
  if (!recipe) {
    const input = getNewUserRecipeInputFromFormValues(values, recipeFormIngredients);
    return createUserRecipe('recipeFormIngredients', input, FoodItemSourceType.MyFoods, draft);
  }
  posthogCaptureMacroTrackingEvent('Recipe Editing - Initialized');
  await updateRecipe(getUpdateUserRecipeInputFromFormValues(values, recipe.recipeId, recipeFormIngredients));
  // Reached only if the update went through. A failure skips it and is captured as an error event
  // in `save`.
  posthogCaptureMacroTrackingEvent('Recipe Editing - Completed');
  await loadUserRecipes({ haveChanged: true });
}

/** Saves a new recipe or the changed one, and closes its form. After a failure the form stays as it is. */
export function useSaveRecipe(recipe: UserRecipe | null) {
  const [isSaving, setIsSaving] = useState(false);
  // The same id for each try from this form, so that a retry does not stand for another new
  // recipe.
  const [draft] = useState(createClientId);
  const isOpen = useIsOpen();
  async function save(values: RecipeFormValues): Promise<void> {
    setIsSaving(true);
    Keyboard.dismiss();
    try {
      await send(recipe, values, draft);
      // Asked after the wait, because hiding acts on whichever recipe form is open by then.
      if (isOpen()) useLoggingWithMacrosState.getState().hideRecipeForm();
    } catch (error) {
      const doing = recipe ? 'editing' : 'creating';
      logger.error(`[RecipeForm] Error ${doing} user recipe`, { error });
      Toast.show({ type: 'error', text1: `Error ${doing} recipe. Please try again later.` });
      posthogCaptureMacroTrackingEvent(`Recipe ${doing} - Error`, { error });
    } finally {
      setIsSaving(false);
    }
  }
  return { isSaving, save };
}
