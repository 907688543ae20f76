/*
 * Finds the targets of a day that have no ring and joins them with their values of the day and of
 * the week. The rings decide which targets are left, and those decide which metrics are read.
 */
import { useMemo } from 'react';

import { useValuesForMetrics } from '@/data/day-metrics/useValuesForMetrics';

import { getOtherGoalAttainments } from './getOtherGoalAttainments';
import { useHabitProgressForDay } from './habitHistoryHooks';
import { isWeeklyTarget } from './habitMetrics';
import { useHabits } from './useHabits';
import { useWeeklyGoalProgressForDay } from './useWeeklyGoalProgressForDay';

/** How the habits without a ring stand on a "yyyy-MM-dd" day. None while they are not known. */
export function useOtherGoals(date: string) {
  const rings = useHabitProgressForDay(date);
  const { data: targets } = useHabits({ date, includeAll: true });
  // With targets for steps and water and a ring for steps, only water is left. While the rings are
  // undefined every target passes.
  const others = useMemo(
    () => (targets ?? []).filter(({ metricType }) => !rings?.some(({ metric }) => metric === metricType)),
    [targets, rings],
  );
  // Memoized, so the list keeps its identity until the targets or rings change.
  const metrics = useMemo(() => others.map(({ metricType }) => metricType), [others]);
  const valuesOfDay = useValuesForMetrics(metrics, date);
  const { data: valuesOfWeek } = useWeeklyGoalProgressForDay(date, metrics.some(isWeeklyTarget));
  return useMemo(
    () => getOtherGoalAttainments(others, rings, valuesOfDay, valuesOfWeek),
    [others, rings, valuesOfDay, valuesOfWeek],
  );
}
