/*
 * Checks the text that a metric's number ends up as, by taking it through both steps: first into
 * pieces, then into one string.
 */
import { componentsToFlatString, getValueComponents, type ValueComponentContext } from './valueComponents';

const write = (value: number, metric: string, context: ValueComponentContext = 'GENERIC_METRIC_VALUE') =>
  componentsToFlatString(getValueComponents(value, metric, { context }));

// At 59,999 ms a minute is not yet full, so it shows 0 m. The 1.15 is held in binary as slightly
// less, yet has to round up to 1.2.
test.each([
  [25_200_000, 'sleep_duration', '7 h'],
  [5_400_000, 'exercise_duration', '1 h 30 m'],
  [59_999, 'exercise_duration', '0 m'],
  [90, 'mindful_minutes', '1 h 30 m'],
  [64.25, 'water_intake', '64.3 oz'],
  [1.15, 'water_intake', '1.2 oz'],
  [2.25, 'strenuous_workouts', '2.3'],
  [1849.6, 'total_calories', '1,850 cal'],
  [2_500_000, 'step_count', '2,500,000'],
])('writes %d of %s as %s', (value, metric, text) => expect(write(value, metric)).toBe(text));

test('leaves the unit of calories out beside the rings, and shows of a balance what was eaten', () => {
  expect(write(1850, 'total_calories', 'TODAY_HABITS_TEXT_GOAL_VALUE')).toBe('1,850');
  // A measured balance packs two amounts into one number, and only the 1,850 eaten is shown.
  expect(write(1850 * 100_000 + 2300, 'energy_balance')).toBe('1,850 cal');
  expect(write(-250, 'energy_balance', 'GENERIC_GOAL_VALUE')).toBe('-250 cal');
  expect(componentsToFlatString([{ value: 1850, unit: 'cal' }], true)).toBe('1,850');
});
