/*
 * Checks the amounts that the introduction works with, both for a member's own small goal and for
 * the built-in examples.
 */
import { createMinimalHabitLoopsContext } from '@/data/habit-targets/habitLoopsContext';

import { getDemoHabits, getLimitStepAmount, getLogButtonIncrement, getStartingAmount } from './demoHabits';

test('a small weekly goal begins open, closes with the first tap, and is named by its week', () => {
  const context = createMinimalHabitLoopsContext([{ metricType: 'strenuous_workouts', targetValue: 3 }]);
  const { progress } = getDemoHabits(context);
  expect(progress.goalDescription).toBe('Aim for 3 workouts per week');
  // Math.round(3 * 0.85) would give 3, a loop already closed, so the cap of one below the goal
  // applies. The tap then adds Math.round(3.45) - 2 = 1.
  expect(getStartingAmount(progress)).toBe(2);
  expect(getStartingAmount(progress) + getLogButtonIncrement(progress)).toBe(3);
  const single = createMinimalHabitLoopsContext([{ metricType: 'strenuous_workouts', targetValue: 1 }]);
  expect(getDemoHabits(single).progress.goalDescription).toBe('Aim for 1 workout per week');
});

test('the examples begin at 85 of 100 g, and go over a limit of 15 g with 20 g', () => {
  const { progress, limit } = getDemoHabits();
  expect([getStartingAmount(progress), getLogButtonIncrement(progress)]).toEqual([85, 30]);
  // Step 2 uses 15 * 0.8 = 12, and step 3 rounds 15 * 1.33 = 19.95 to 20. Other steps begin at 0.
  expect([1, 2, 3, 5].map((step) => getLimitStepAmount(limit, step))).toEqual([0, 12, 20, 0]);
});
