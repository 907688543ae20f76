import { useFoodLoggingAiProvider } from '@/data/ai-meals/useFoodLoggingAiProvider';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { Toast } from '@/design-system/toast/Toast';

/**
 * A description or photo that waits for its analysis would be lost with a save. This starts the analysis, which ends
 * in the review, and tells whether there was anything to analyse.
 */
export function useAnalyzeFirst(): () => boolean {
  const provider = useFoodLoggingAiProvider();
  return () => {
    const state = useLoggingWithMacrosState.getState();
    const { hasUnanalyzedAiMealDescription: hasText, hasUnanalyzedAiPhoto: hasPhoto } = state.derived;
    if (!hasText && !hasPhoto) return false;
    // Its panel shows how long it takes.
    state.setSelectedAddItemsMode(hasText ? 'aiDescribe' : 'imageDetect');
    state.goToAddItems();
    Toast.show({ text1: 'Finding the foods first. Check them, then save.', position: 'top' });
    void (hasText
      ? state.submitAiDescribeAnalysis('logFoodItems', provider)
      : state.submitAiImageDetectAnalysis(provider));
    return true;
  };
}
