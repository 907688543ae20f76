import { useMemo } from 'react';

import { type UiAnomaly, useAnomaliesInRange } from '@/data/glucose/useAnomaliesInRange';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { useFoodLogsOfDay } from '@/data/logs/hooks/useFoodLogsOfDay';
import type { Pull } from '@/data/sync/usePull';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';
import type { Macros } from '@/lib/macros/Macros';

/** Stands where a meal seems to be missing. */
export interface MealReminder {
  isReminder: true;
  timestamp: number;
}

export interface DayReviewNutritionData {
  macros: Macros;
  foodLogsWithFoodItems: readonly FoodLogWithFoodItems[];
  glucoseAnomalies: readonly UiAnomaly[] | null;
  reminders?: readonly MealReminder[];
  /** Until it has come through, a day without meals may only seem so, and the sums are not those of the day. */
  load: Pull;
}

/** What was eaten on a "yyyy-MM-dd" day, and the spikes that nothing explains. */
export function useGetDayReviewNutritionData(date: string): DayReviewNutritionData {
  const { foodLogsWithFoodItems, macros } = useFoodLogsOfDay(date);
  const { value: glucoseAnomalies } = useAnomaliesInRange(...useTimeRangeForDay(date));
  const { isLoadingError, isPending, refetch } = macros;
  return useMemo(
    () => ({
      macros: getTotalMacros(foodLogsWithFoodItems.flatMap(({ items }) => items.map((item) => item.macros))),
      foodLogsWithFoodItems,
      glucoseAnomalies,
      load: { isLoadingError, isPending, refetch },
    }),
    [foodLogsWithFoodItems, glucoseAnomalies, isLoadingError, isPending, refetch],
  );
}
