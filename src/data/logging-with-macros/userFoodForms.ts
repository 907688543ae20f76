import isEqual from 'fast-deep-equal';

import { createClientId } from '@/data/foodItems/createClientId';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { usersRecipesManager } from '@/data/foodItems/loggingDataCaches';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { findPresentRecipe } from '@/data/foodItems/updateRecipe';
import { mapUserFoodItemToFoodItemResult, mapUserRecipeToFoodItemResult } from '@/data/foodItems/userFoods';
import { withUnsavedChange } from '@/data/foodItems/userFoodWrites';
import { FoodItemSourceType, NutrientsProvider } from '@/data/gql/enums';
import { logger } from '@/lib/instrumentation/logger';
import { showNotice } from '@/lib/notices';

import type { MissingItems } from './createMissingItems';
import type { UserFoodFormActions } from './LoggingWithMacrosActions';
import type { CustomFoodDraft } from './LoggingWithMacrosState';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';

const STORE = 'useLoggingWithMacrosState';

/** What the form of a new custom food starts with when it is made from a food of another source. */
const draftOf = (item: FoodItemResult): CustomFoodDraft => ({
  name: item.name,
  displayName: item.name,
  macros: item.macros,
  quantity: item.serving.quantity,
  unit: item.serving.unit,
  massGrams: item.serving.massGrams,
  barcode: item.barcode,
  ingredients: item.ingredientsDescription,
  metadata: item.metadata,
  sourceProvider: item.provider,
  sourceProviderId: item.providerId,
});

/** A meal can hold a recipe that the member has deleted since, and the list may not have come yet. */
function tellOfMissingRecipe(): void {
  logger.error(`[${STORE}.goToEditUserRecipe] No matching user recipe found`);
  const text1 = usersRecipesManager.getResult().value
    ? 'This recipe can no longer be edited. It has been changed or deleted.'
    : 'Your recipes could not be loaded yet. Please try again.';
  showNotice({ type: 'error', text1 });
  void usersRecipesManager.load(true);
}

/** The forms in which the member writes a food or a recipe of their own. */
export function createUserFoodForms(
  set: SetLoggingState,
  get: GetLoggingState,
  missingItems: MissingItems,
): UserFoodFormActions {
  /** The open details show the food as it was saved; without it they close. */
  function refreshFocusedItem(saved: FoodItemResult | undefined, line: string): void {
    if (!saved) logger.error(`[${STORE}.${line} found`);
    set(({ focusedLogFoodItem: focused }) => ({
      focusedLogFoodItem: saved && focused ? { ...saved, id: focused.id, source: focused.source } : null,
    }));
  }

  return {
    showCustomFoodItemForm: ({ data = null } = {}) =>
      set({ customFoodItemFormIsVisible: true, customFoodsFormData: data }),

    hideCustomFoodItemForm() {
      posthogCaptureMacroTrackingEvent('Custom Food Item Details Closed');
      const { customFoodsFormData: opened, focusedLogFoodItem: focused, usersCustomFoodItems } = get();
      if (focused?.provider === NutrientsProvider.UserFoodItems) {
        const food = usersCustomFoodItems.find(({ userFoodItemId }) => userFoodItemId === focused.providerId);
        const line = 'hideCustomFoodItemDetails] No matching custom item';
        // The details of a food that is as it was keep the amount that was eaten.
        if (!food || !isEqual(food, opened))
          refreshFocusedItem(food && mapUserFoodItemToFoodItemResult(food), line);
      }
      set({ customFoodItemFormIsVisible: false, customFoodsFormData: null });
    },

    goToEditCustomFoodItem(id) {
      const food = get().usersCustomFoodItems.find(({ userFoodItemId }) => userFoodItemId === id);
      if (!food) {
        logger.error(`[${STORE}.goToEditCustomFood] No matching custom item found`);
        return;
      }
      get().showCustomFoodItemForm({ mode: 'edit', data: withUnsavedChange(food) });
      posthogCaptureMacroTrackingEvent('Edit Custom Food Initiated');
    },

    createCustomFoodItemFromProviderFoodItem: (item) =>
      get().showCustomFoodItemForm({ mode: 'create', data: structuredClone(draftOf(item)) }),

    showRecipeForm({ data, mode = 'create' } = {}) {
      const recipe = structuredClone(data);
      get().clearManualSearchResults();
      set({
        recipeFormIsVisible: true,
        recipeFormData: recipe,
        recipeFormIngredients: (recipe?.userFoodItems ?? []).map((food) => ({
          ...mapUserFoodItemToFoodItemResult(food),
          id: createClientId(),
          source: FoodItemSourceType.MyFoods,
        })),
      });
      posthogCaptureMacroTrackingEvent('Recipe Form Opened', { mode });
    },

    hideRecipeForm() {
      posthogCaptureMacroTrackingEvent('Recipe Form Closed');
      const { focusedLogFoodItem: focused, usersRecipes } = get();
      if (focused?.provider === NutrientsProvider.UserRecipes) {
        const recipe = findPresentRecipe(usersRecipes, focused.providerId);
        const line = 'hideRecipeForm] No matching custom recipe';
        // The details of a recipe that is as it was keep the amount that was eaten.
        if (recipe?.recipeId !== focused.providerId)
          refreshFocusedItem(recipe && mapUserRecipeToFoodItemResult(recipe), line);
      }
      missingItems.closeRecipe();
      set({
        recipeFormIsVisible: false,
        recipeFormData: null,
        recipeFormIngredients: [],
        aiDescribeRecipeDescription: '',
        // A new recipe's details have opened over its form.
        focusedRecipeFormItem: null,
      });
      // The panels of the meal share the query, and would still look for an ingredient.
      get().clearManualSearchResults();
    },

    goToEditUserRecipe(id) {
      const recipe = findPresentRecipe(get().usersRecipes, id);
      if (!recipe) return tellOfMissingRecipe();
      get().showRecipeForm({ mode: 'edit', data: recipe });
      posthogCaptureMacroTrackingEvent('Edit User Recipe - Form Opened');
    },

    goToAddRecipeIngredients: () => set({ recipeIngredientSelectionOverlayIsVisible: true }),
    closeRecipeIngredientSelectionOverlay: () =>
      set({ recipeIngredientSelectionOverlayIsVisible: false, detectedBarcode: null }),
    setSelectedRecipeIngredientAddItemsMode: (recipeIngredientAddItemsMode) =>
      set({ recipeIngredientAddItemsMode }),
    addItemToRecipe: (item) =>
      set(({ recipeFormIngredients }) => ({ recipeFormIngredients: [...recipeFormIngredients, item] })),
    removeItemFromRecipe: (itemId) =>
      set(({ recipeFormIngredients }) => ({
        recipeFormIngredients: recipeFormIngredients.filter(({ id }) => id !== itemId),
      })),
  };
}
