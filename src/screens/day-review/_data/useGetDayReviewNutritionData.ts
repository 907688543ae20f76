import { useMemo } from 'react';

import { useEntriesByTypeAndRange } from '@/data/entries/useEntriesByTypeAndRange';
import { type UiAnomaly, useAnomaliesInRange } from '@/data/glucose/useAnomaliesInRange';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { useFoodLogsWithFoodItemsFromEntries } from '@/data/logs/hooks/useFoodLogsWithFoodItemsFromEntries';
import { useIsPullingZonesAndLogs } from '@/data/zones/useMaybeSyncZonesAndLogs';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';
import type { Macros } from '@/lib/macros/Macros';

export interface DayReviewNutritionData {
  macros: Macros;
  /** Null for a day without meals. */
  foodLogsWithFoodItems: readonly FoodLogWithFoodItems[] | null;
  glucoseAnomalies: readonly UiAnomaly[] | null;
  /** More may come from the backend, so that a day without meals may only seem so. */
  isPulling: boolean;
}

const MEALS = ['FOOD_WITH_MACROS'];

/** What was eaten on a "yyyy-MM-dd" day, and the spikes that nothing explains. */
export function useGetDayReviewNutritionData(date: string) {
  const range = useTimeRangeForDay(date);
  const entries = useEntriesByTypeAndRange(MEALS, ...range);
  const { value: foodLogsWithFoodItems } = useFoodLogsWithFoodItemsFromEntries(entries.value);
  const { value: glucoseAnomalies } = useAnomaliesInRange(...range);
  const isPulling = useIsPullingZonesAndLogs(...range);
  const data = useMemo((): DayReviewNutritionData => {
    const items = foodLogsWithFoodItems?.flatMap((meal) => meal.items) ?? [];
    return {
      macros: getTotalMacros(items.map(({ macros }) => macros)),
      foodLogsWithFoodItems,
      glucoseAnomalies,
      isPulling,
    };
  }, [foodLogsWithFoodItems, glucoseAnomalies, isPulling]);
  return { isLoading: entries.isLoading, data };
}
