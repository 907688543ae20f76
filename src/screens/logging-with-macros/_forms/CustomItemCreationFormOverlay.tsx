/*
 * Stacks the recipe form and the custom food form as slide-up overlays, each mounted only while
 * its flag in the shared store is set. The food overlay is rendered last, so it lies over an open
 * recipe. Only the recipe side sits in the ItemListContext, which names the recipe's ingredients
 * as the list that its item details work on.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { SlideUpOverlay } from '@/design-system/layout/SlideUpOverlay';

import { RecipeFoodItemDetailsOverlay } from '../_details/RecipeFoodItemDetailsOverlay';
import { ItemListContext } from '../_utils/ItemListContext';
import { CustomFoodItemForm } from './CustomFoodItemForm';
import { RecipeForm } from './RecipeForm';

/** The forms of the member's own foods, over the meal. A food can be made while a recipe is, and then lies above it. */
export function CustomItemCreationFormOverlay() {
  const { top } = useSafeAreaInsets();
  const isRecipeShown = useLoggingWithMacrosState((state) => state.recipeFormIsVisible);
  const isFoodShown = useLoggingWithMacrosState((state) => state.customFoodItemFormIsVisible);
  // Reduced to a boolean, since only whether an ingredient is focused matters for covering the
  // form.
  const isIngredientShown = useLoggingWithMacrosState((state) => !!state.focusedRecipeFormItem);
  return (
    <>
      <ItemListContext value="recipeFormIngredients">
        <SlideUpOverlay isCovered={isFoodShown || isIngredientShown} topInset={top}>
          {isRecipeShown && <RecipeForm />}
        </SlideUpOverlay>
        {isRecipeShown && <RecipeFoodItemDetailsOverlay />}
      </ItemListContext>
      <SlideUpOverlay topInset={top}>{isFoodShown && <CustomFoodItemForm />}</SlideUpOverlay>
    </>
  );
}
