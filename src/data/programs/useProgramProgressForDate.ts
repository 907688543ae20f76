/*
 * Turns a day's habit attainments into rows ready for display, each with a title, a progress text
 * and whether the target is met. The attainments come from the habit history hook; this code
 * fetches nothing itself. Order and number of the rows follow the attainments.
 */
import { useMemo } from 'react';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { formatTarget } from '@/data/habit-targets/formatTarget';
import { getShownActual } from '@/data/habit-targets/getShownActual';
import type { HabitAttainment } from '@/data/habit-targets/habitHistory';
import { useHabitProgressForDay } from '@/data/habit-targets/habitHistoryHooks';
import { isTargetComplete } from '@/data/habit-targets/habitMetrics';
import { componentsToFlatString, getValueComponents } from '@/data/habit-targets/valueComponents';

/**
 * The Record type demands a title for each supported metric, so a newly added one does not compile
 * until it is named here.
 */
const HABIT_LOOP_TITLES: Readonly<Record<SupportedTargetMetricType, string>> = {
  total_fiber: 'Increase Fiber',
  total_saturated_fat: 'Limit Saturated Fat',
  net_carbs: 'Limit Simple Carbs',
  step_count: 'Increase Steps',
  exercise_duration: 'Increase Exercise',
  sleep_duration: 'Increase Sleep',
  total_protein: 'Increase Protein',
  strenuous_workouts: 'Strenuous Workouts',
  spike_free_days: 'Spike-Free Days',
  water_intake: 'Increase Water Intake',
  mindful_minutes: 'Increase Mindful Minutes',
  total_calories: 'Calorie Budget',
  energy_balance: 'Energy Balance',
};

/** "18 of 30 g" */
function describeProgress(attainment: HabitAttainment): string {
  const { goal, metric } = attainment;
  // The shown actual is used instead of a raw figure from the attainment, and it is formatted by
  // metric, just as the goal is.
  const done = getValueComponents(getShownActual(attainment), metric, { context: 'GENERIC_METRIC_VALUE' });
  return `${componentsToFlatString(done, true)} of ${formatTarget(metric, goal)}`;
}

/** The habit loops of a day ("yyyy-MM-dd"), none while they are not known. */
export function useProgramProgressForDate(date: string) {
  const attainments = useHabitProgressForDay(date);
  // Unknown attainments give an empty list, which also keeps its identity until they arrive.
  return useMemo(
    () =>
      (attainments ?? []).map((attainment) => ({
        metric: attainment.metric,
        title: HABIT_LOOP_TITLES[attainment.metric],
        progress: describeProgress(attainment),
        isComplete: isTargetComplete(attainment),
      })),
    [attainments],
  );
}
