/*
 * Checks when a habit may be followed beside the three loops and which priority it then gets, by
 * running both functions of the module on small lists of habits.
 */
import type { HabitTarget } from '@/data/habit-targets/habitMetrics';

import { isAdditionalHabitRecommendation, priorityForAdditionalHabitTarget } from './additionalHabits';

const habit = (metricType: HabitTarget['metricType'], priority: number | null): HabitTarget => ({
  metricType,
  priority,
  targetValue: 1,
});
/**
 * The habit with a null priority has to count as a loop too; otherwise the first case would find
 * only two taken and give null instead of 4.
 */
const LOOPS = [habit('step_count', 1), habit('total_protein', 2), habit('sleep_duration', null)];

test.each<[string, HabitTarget[], string, string | null, number | null]>([
  ['beside three loops', LOOPS, 'total_fiber', null, 4],
  ['after another one', [...LOOPS, habit('net_carbs', 6)], 'total_fiber', null, 7],
  ['where it is already', [...LOOPS, habit('total_fiber', 5)], 'total_fiber', null, 5],
  ['not while a loop is free', LOOPS.slice(1), 'total_fiber', null, null],
  ['not as one of the loops', LOOPS, 'total_protein', null, null],
  ['not in place of another', LOOPS, 'total_fiber', 'step_count', null],
  ['not a kind that needs a ring', LOOPS, 'spike_free_days', null, null],
])('a habit is added %s', (_, habits, metric, replaced, priority) => {
  const isAdditional = isAdditionalHabitRecommendation(habits, metric, replaced);
  // The priority function isn't told about a replacement, so the check comes first. Alone it would
  // give 4 for `total_fiber` in place of `step_count`.
  expect(isAdditional ? priorityForAdditionalHabitTarget(habits, metric) : null).toBe(priority);
});
