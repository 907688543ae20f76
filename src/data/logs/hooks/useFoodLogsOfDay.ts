import { useEntriesByTypeAndRange } from '@/data/entries/useEntriesByTypeAndRange';
import { HealthLogType } from '@/data/gql/enums';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';

import type { FoodLogWithFoodItems } from './FoodLogWithFoodItems';
import { useAreFirstLogsAwaited } from './useAreFirstLogsAwaited';
import { useFoodLogsWithFoodItemsFromEntries } from './useFoodLogsWithFoodItemsFromEntries';

const TYPES = [HealthLogType.FoodWithMacros];
const NONE: FoodLogWithFoodItems[] = [];

/** The meals of a day with their items, newest first, live. */
export function useFoodLogsOfDay(clientDate: string) {
  const range = useTimeRangeForDay(clientDate);
  const entries = useEntriesByTypeAndRange(TYPES, ...range);
  const areFirstLogsAwaited = useAreFirstLogsAwaited(...range);
  const meals = useFoodLogsWithFoodItemsFromEntries(entries.value ?? null);
  const foodLogsWithFoodItems = meals.value ?? NONE;
  // A day that is on screen stays there while it is read again.
  const isKnown = foodLogsWithFoodItems.some(({ items }) => items.length > 0);
  const isEmptyForNow = areFirstLogsAwaited && !foodLogsWithFoodItems.length;
  return {
    foodLogsWithFoodItems,
    isLoading: !isKnown && (meals.isLoading || entries.isLoading || isEmptyForNow),
  };
}
