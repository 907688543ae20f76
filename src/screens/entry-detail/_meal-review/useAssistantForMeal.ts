import { useShowAssistant } from '@/data/assistant/useShowAssistant';
import type { UiEntry } from '@/data/entries/UiEntry';
import { HealthLogMachineState } from '@/data/gql/enums';
import { useGetOrGenerateContextBasedInsight } from '@/data/insights/useGetOrGenerateContextBasedInsight';

/** Offers the assistant on a reviewed meal, and lets the backend write a few words about it while the member reads. */
export function useAssistantForMeal(entry: UiEntry): void {
  const { id } = entry;
  const isReviewed = entry.machineState === HealthLogMachineState.Complete;
  useShowAssistant(
    isReviewed
      ? {
          screen: 'meal-review',
          id,
          title: 'Meal Review',
          contextType: 'meal_review',
          contextData: { logId: id },
          referenceType: 'HealthLogRecord',
          referenceId: id,
        }
      : { screen: 'meal-review' },
    { enabled: isReviewed },
  );
  useGetOrGenerateContextBasedInsight({
    contextType: 'meal_review',
    contextId: id,
    entry,
    enabled: isReviewed,
  });
}
