/*
 * Feeds made-up habits to the message function and compares what comes back. The first table
 * settles which title and which button a result gets, the second how the gap between value and
 * goal is worded once both are rounded, and the third how a weekly habit reads before and on the
 * last day of its week.
 */
import type { HabitAttainment } from '@/data/habit-targets/habitHistory';

import { getMessageForTargetResult } from './getMessageForTargetResult';

/**
 * Durations are in milliseconds, as the function expects them: 1_800_000 is 30 minutes and
 * 25_200_000 is 7 hours.
 */
const habit = (metric: HabitAttainment['metric'], actual: number, goal: number) => ({ metric, actual, goal });

// Several rows sit on or near a threshold. 15,000 steps are exactly 1.5 times the goal, which is
// enough to suggest a higher one, and 8000 are exactly 0.8 of it, which still counts as close.
// 3000 lie under half, so the goal may be adjusted. 300 calories are under half of 2000, and that
// message comes before the streak of 3. Water is more than tripled, yet it is not among the
// metrics whose goal may be raised.
test.each([
  ['a limit that was kept', habit('total_calories', 1800, 2000), 1, 'Within your limit', undefined],
  ['a limit that was passed', habit('total_calories', 2300, 2000), 0, 'Over your limit', undefined],
  ['a limit without any meal', habit('net_carbs', 0, 100), 0, 'No meals yet', 'add_missing_food_log'],
  [
    'a day without a workout',
    habit('exercise_duration', 0, 1_800_000),
    0,
    'No workouts yet',
    'add_missing_exercise_log',
  ],
  ['a streak', habit('step_count', 10_500, 10_000), 4, '4 days in a row', undefined],
  ['a goal passed by far', habit('step_count', 15_000, 10_000), 1, 'Goal reached', 'configure_goal'],
  ['far more water than needed', habit('water_intake', 300, 96), 1, 'Goal reached', undefined],
  [
    'a day with hardly any food',
    habit('total_calories', 300, 2000),
    3,
    'Little for a whole day',
    'add_missing_food_log',
  ],
  ['a night without data', habit('sleep_duration', 0, 25_200_000), 0, 'No sleep yet', undefined],
  ['a goal almost reached', habit('step_count', 8000, 10_000), 0, 'So close', undefined],
  ['a goal far away', habit('step_count', 3000, 10_000), 0, 'Not this time', 'configure_goal'],
])('%s', (_, attainment, streak, title, ctaType) => {
  // With no day before to compare, a shortfall cannot end in "On the way up".
  const result = { date: '2026-03-04', attainment, streak, previousDayAttainment: null, isToday: false };
  const message = getMessageForTargetResult(result);
  // An undefined type stands for a message without a button.
  expect([message.title, message.ctaType]).toEqual([title, ctaType]);
});

// Rounding decides these rows. 1999.8 shows as 2000, so nothing is left, while 24.7 of 25 must not
// look reached and keeps 1 g to go. A goal of 25.4 shows as 25, as does 25.2, so no number can be
// named. The sleep of 25,180,000 ms is cut to 419 minutes against 420; its night is over, so it
// reads as missed even today. One spike-free day of 3 leaves 2 to find, but Saturday has room for
// one.
test.each([
  ['a day that is not over', habit('total_calories', 300, 2000), true, '1,700 cal left for today.'],
  ['a limit that is just reached', habit('total_calories', 1999.8, 2000), true, /nothing left/],
  ['a limit that is just passed', habit('net_carbs', 100.3, 100), false, /^Only just/],
  ['a goal that is still far off', habit('total_fiber', 22.6, 25), true, '2 g to go today.'],
  ['a goal that is reached but for a crumb', habit('total_fiber', 24.7, 25), true, '1 g to go today.'],
  ['a goal that was missed by a crumb', habit('total_fiber', 24.7, 25), false, /^Only 1 g short/],
  ['a goal with decimals that was missed by a crumb', habit('total_fiber', 25.2, 25.4), false, /^Next to/],
  ['days that the week no longer has', habit('spike_free_days', 1, 3), true, '1 of 3 so far.'],
  [
    'seconds that its card leaves out',
    habit('sleep_duration', 25_180_000, 25_200_000),
    true,
    /^Only 1 m short/,
  ],
])('what lies between value and goal: %s', (_, attainment, isToday, message) => {
  // A Saturday, with which the week ends.
  const result = { date: '2026-03-07', attainment, streak: 3, previousDayAttainment: null, isToday };
  // A plain string may match anywhere in the message; the patterns with ^ also fix how it begins.
  expect(getMessageForTargetResult(result).message).toMatch(message);
});

// The same 1 of 3 is judged differently by weekday. On Friday the week is still open, so it is
// only counted; on Saturday it is closed, 2 are missing, and 1 is under half of 3, which brings
// the button.
test.each([
  ['2026-03-06', 'The week so far', '1 of 3 by that day.', undefined],
  ['2026-03-07', 'Not this time', /^2 short of your goal\./, 'configure_goal'],
])('a weekly habit on %s, in a week that ends on the 7th', (date, title, message, ctaType) => {
  const attainment = habit('strenuous_workouts', 1, 3);
  const result = getMessageForTargetResult({
    date,
    attainment,
    streak: 0,
    previousDayAttainment: null,
    isToday: false,
  });
  expect([result.title, result.ctaType]).toEqual([title, ctaType]);
  expect(result.message).toMatch(message);
});
