import { useEntriesByTypeAndRange } from '@/data/entries/useEntriesByTypeAndRange';
import { HealthLogType } from '@/data/gql/enums';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';

import type { FoodLogWithFoodItems } from './FoodLogWithFoodItems';
import { useFoodLogsWithFoodItemsFromEntries } from './useFoodLogsWithFoodItemsFromEntries';

const TYPES = [HealthLogType.FoodWithMacros];
const NONE: FoodLogWithFoodItems[] = [];

/** The meals of a day with their items, newest first, live, and what they add up to. */
export function useFoodLogsOfDay(clientDate: string) {
  const entries = useEntriesByTypeAndRange(TYPES, ...useTimeRangeForDay(clientDate));
  const read = useFoodLogsWithFoodItemsFromEntries(entries.value);
  const foodLogsWithFoodItems = read.value ?? NONE;

  // The phone knows the meals, and only the backend their items: without them no sum of them may be shown.
  const areItemsMissing = foodLogsWithFoodItems.some((meal) => meal.areItemsMissing);
  // A day that is on screen stays there while it is read again.
  const isAnyKnown = foodLogsWithFoodItems.some(({ items }) => items.length > 0);
  const isReading = entries.data.length > 0 && !foodLogsWithFoodItems.length;
  const macros = {
    data: getTotalMacros(foodLogsWithFoodItems.flatMap(({ items }) => items.map((item) => item.macros))),
    isPending: entries.isPending || isReading || (areItemsMissing && read.isLoading && !isAnyKnown),
    isLoadingError: entries.isLoadingError || (areItemsMissing && !!read.error),
    refetch: entries.isLoadingError ? entries.refetch : read.refetch,
  };
  return { foodLogsWithFoodItems, isLoading: macros.isPending, macros };
}
