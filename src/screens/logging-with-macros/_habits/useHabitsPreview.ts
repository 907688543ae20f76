import { useMemo } from 'react';

import type { HabitPreview } from '@/components/habits/preview/habitPreview';
import { useValuesForMetrics } from '@/data/day-metrics/useValuesForMetrics';
import { useHabits } from '@/data/habit-targets/useHabits';
import { getItemInMeal } from '@/data/logging-with-macros/getItemInMeal';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { calculateNetCarbs } from '@/lib/macros/macroArithmetic';
import type { Macros } from '@/lib/macros/Macros';

const VALUE_OF: Record<HabitPreview['metric'], (macros: Macros) => number | null | undefined> = {
  total_fiber: ({ fiber }) => fiber,
  total_saturated_fat: ({ saturatedFat }) => saturatedFat,
  net_carbs: calculateNetCarbs,
  total_protein: ({ protein }) => protein,
  total_calories: ({ calories }) => calories,
};
const isMacroHabit = (metric: string): metric is HabitPreview['metric'] => metric in VALUE_OF;
const MACRO_METRICS = Object.keys(VALUE_OF).filter(isMacroHabit);

const valueOf = (metric: HabitPreview['metric'], macros?: Macros | null) =>
  (macros && VALUE_OF[metric](macros)) || 0;

/** How the day's habits of food will stand. `previewMacros` are those of the item that the member looks at. */
export function useHabitsPreview(previewMacros?: Macros): HabitPreview[] {
  const date = useLoggingWithMacrosState(({ derived }) => derived.logDateStr);
  const meal = useLoggingWithMacrosState(({ derived }) => derived.logMacros);
  // The day's values hold the saved meal, unless it is just being moved there from another day.
  const savedMeal = useLoggingWithMacrosState(({ derived, existingData }) =>
    existingData && formatDate(existingData.log.timestamp) === derived.logDateStr
      ? derived.originalLogMacros
      : undefined,
  );
  // An item of the meal counts already, with the serving that it has there. So does one that makes way.
  const itemInMeal = useLoggingWithMacrosState((state) => getItemInMeal(state)?.macros);
  const { data: targets } = useHabits({ date, includeAll: true });
  const valuesOfDay = useValuesForMetrics(MACRO_METRICS, date);
  return useMemo(() => {
    const goals = new Map(
      (targets ?? []).flatMap(({ metricType, targetValue }) =>
        isMacroHabit(metricType) ? [[metricType, targetValue]] : [],
      ),
    );
    return [...goals].map(([metric, goal]) => {
      const value = (macros?: Macros | null) => valueOf(metric, macros);
      const preview = previewMacros ? value(previewMacros) - value(itemInMeal) : 0;
      return {
        metric,
        goal,
        updatedActual: (valuesOfDay[metric] ?? 0) - value(savedMeal) + value(meal) + preview,
      };
    });
  }, [targets, valuesOfDay, meal, savedMeal, itemInMeal, previewMacros]);
}
