import type { UiEntry } from '@/data/entries/UiEntry';

import type { FoodLogWithFoodItems } from './FoodLogWithFoodItems';
import { useFoodLogsWithFoodItemsFromEntries } from './useFoodLogsWithFoodItemsFromEntries';

export interface LoadedFoodLogs {
  foodLogs: FoodLogWithFoodItems[] | null;
  hasFailed: boolean;
  refetch: () => void;
}

/** The meals among the logs, for whoever adds up what was eaten: while that is not known they are null, not empty. */
export function useFoodLogsOnceLoaded(entries: readonly UiEntry[]): LoadedFoodLogs {
  const { error, isLoading, refetch, value } = useFoodLogsWithFoodItemsFromEntries(entries);
  const areAllKnown = !!value?.length && !value.some(({ areItemsMissing }) => areItemsMissing);
  const isKnown = (!isLoading && !error) || areAllKnown;
  return { foodLogs: isKnown ? value : null, hasFailed: !!error && !isKnown, refetch };
}
