import { wasOpened } from './UiInsight';
import { useContextExtraction } from './useContextExtraction';
import { useGetOrGenerateContextBasedInsight } from './useGetOrGenerateContextBasedInsight';

/** Whether the assistant has something new to say about the meal on view, or is about to. */
export function useContextBasedInsightState() {
  const { contextId, isAboutMeal } = useContextExtraction();
  const { contextBasedInsight, isContextBasedInsightLoading, contextBasedInsightError } =
    useGetOrGenerateContextBasedInsight({ contextType: 'meal_review', contextId, enabled: isAboutMeal });
  return {
    hasNewInsight: Boolean(contextBasedInsight && !wasOpened(contextBasedInsight)),
    isLoading:
      isAboutMeal && !contextBasedInsight && !contextBasedInsightError && isContextBasedInsightLoading,
  };
}
