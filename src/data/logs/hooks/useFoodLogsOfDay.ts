import { useEntriesByTypeAndRange } from '@/data/entries/useEntriesByTypeAndRange';
import { HealthLogType } from '@/data/gql/enums';
import { useDebounce } from '@/lib/hooks/useDebounce';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';

import type { FoodLogWithFoodItems } from './FoodLogWithFoodItems';
import { useFoodLogsWithFoodItemsFromEntries } from './useFoodLogsWithFoodItemsFromEntries';

const TYPES = [HealthLogType.FoodWithMacros];
const NONE: FoodLogWithFoodItems[] = [];
/** Long enough to turn to another day without a flicker. */
const LAST_DAY_STAYS_MS = 200;

/** The meals of a day with their items, newest first, live, and what they add up to. */
export function useFoodLogsOfDay(clientDate: string) {
  const [start, end] = useTimeRangeForDay(clientDate);
  const entries = useEntriesByTypeAndRange(TYPES, start, end);
  const read = useFoodLogsWithFoodItemsFromEntries(entries.value);
  // A busy phone can take seconds to read another day, and those of the last one must not pass for its meals.
  const isLastDay = entries.data.some(({ timestamp }) => timestamp < start || timestamp > end);
  const isLate = useDebounce(isLastDay, LAST_DAY_STAYS_MS) && isLastDay;
  const foodLogsWithFoodItems = (!isLate && read.value) || NONE;

  // The phone knows the meals, and only the backend their items: without them no sum of them may be shown.
  const areItemsMissing = foodLogsWithFoodItems.some((meal) => meal.areItemsMissing);
  const isReadingItems = areItemsMissing && read.isLoading;
  // The meals that are on screen stay there while others are read.
  const isAnyKnown = foodLogsWithFoodItems.some(({ items }) => items.length > 0);
  const isReading = entries.isPending || (entries.data.length > 0 && !foodLogsWithFoodItems.length);
  const macros = {
    data: getTotalMacros(foodLogsWithFoodItems.flatMap(({ items }) => items.map((item) => item.macros))),
    isPending: isReading || isReadingItems,
    isLoadingError: entries.isLoadingError || (areItemsMissing && !!read.error),
    refetch: entries.isLoadingError ? entries.refetch : read.refetch,
  };
  return { foodLogsWithFoodItems, isLoading: isReading || (isReadingItems && !isAnyKnown), macros };
}
