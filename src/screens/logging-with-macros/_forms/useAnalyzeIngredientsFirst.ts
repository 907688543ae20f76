import { useFoodLoggingAiProvider } from '@/data/ai-meals/useFoodLoggingAiProvider';
import { useRecipePasteImportEnabled } from '@/data/ai-meals/useRecipePasteImportEnabled';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { Toast } from '@/design-system/toast/Toast';

/** Whether ingredients are described that nobody has looked for yet. */
export const hasDescribedIngredients = (): boolean =>
  useLoggingWithMacrosState.getState().aiDescribeRecipeDescription.trim() !== '';

/** As for a meal: a save would lose the description, so its foods are found first. Tells whether there was one. */
export function useAnalyzeIngredientsFirst(): () => boolean {
  const provider = useFoodLoggingAiProvider();
  const isPaste = useRecipePasteImportEnabled();
  return () => {
    if (!hasDescribedIngredients()) return false;
    const state = useLoggingWithMacrosState.getState();
    state.setSelectedRecipeIngredientAddItemsMode('aiDescribe');
    state.goToAddRecipeIngredients();
    void state.submitAiDescribeAnalysis('recipeFormIngredients', provider, null, isPaste).then(() => {
      const isFound = useLoggingWithMacrosState.getState().recipeFormIsVisible && !hasDescribedIngredients();
      if (isFound) Toast.show({ text1: 'Check the new ingredients, then save.' });
    });
    return true;
  };
}
