import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

import { FoodItemDetailsOverlay } from './FoodItemDetailsOverlay';

/** The details of an ingredient of the recipe whose form is open, or of a food that may become one. */
export function RecipeFoodItemDetailsOverlay() {
  const state = useLoggingWithMacrosState;
  return (
    <FoodItemDetailsOverlay
      existingItems={state(({ recipeFormIngredients }) => recipeFormIngredients)}
      isFetchingFullItem={state(({ isLoadingFullItemDetails }) => isLoadingFullItemDetails)}
      isRecipeMode
      onAdd={state(({ addFoodItem }) => addFoodItem)}
      onClose={state(({ closeFoodItemDetails }) => closeFoodItemDetails)}
      onEdit={state(({ editFoodItem }) => editFoodItem)}
      sourceItem={state(({ focusedRecipeFormItem }) => focusedRecipeFormItem)}
    />
  );
}
