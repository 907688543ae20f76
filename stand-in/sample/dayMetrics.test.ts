/*
 * Checks that a day's nutrient sum keeps its decimals: 4.1 and 18.36 of saturated fat must come
 * out as 22.46, both in dayMetrics and in the average over that one day.
 */
import { createWorld } from '../world';
import { dayMetrics } from './dayMetrics';
import { createHistory } from './history';
import { createLogRecord } from './logRecord';
import { SAMPLE_MEMBERS } from './members';
import { averageOf, valuesOf } from './metricPeriods';

test('what was eaten is left for the app to round', () => {
  const now = Date.parse('2026-05-20T15:00:00-04:00');
  const [ann] = SAMPLE_MEMBERS;
  if (!ann) throw new Error('Ann is missing');
  const food = (saturatedFat: number) => ({
    foodItemId: 'food',
    logId: 'meal',
    name: 'Cheese',
    provider: 'USER_FOOD_ITEMS' as const,
    macros: { saturatedFat },
  });
  const meal = createLogRecord({
    pubId: 'meal',
    userId: ann.id,
    type: 'FOOD_WITH_MACROS',
    timestamp: now,
    createdAt: now,
    foods: [food(4.1), food(18.36)],
  });
  // The logs of the generated history give way to this one meal, so that no other food adds to the
  // sum.
  const history = { ...createHistory(createWorld(1, () => now))(ann, now), activeLogs: () => [meal] };
  const days = dayMetrics(history, ['2026-05-20'], now);
  expect(days[0]?.values.TOTAL_SATURATED_FAT).toBe(22.46);
  expect(averageOf('TOTAL_SATURATED_FAT', valuesOf('TOTAL_SATURATED_FAT', days))).toBe(22.46);
});
