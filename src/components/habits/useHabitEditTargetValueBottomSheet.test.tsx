import type { HabitTarget } from '@/data/habit-targets/habitMetrics';

import { getPriority } from './useHabitEditTargetValueBottomSheet';

const WITHOUT_RING = { addNewHabitAsSecondary: true };
const loop = (metricType: HabitTarget['metricType'], priority: number) => ({
  metricType,
  priority,
  targetValue: 1,
});
const two = [loop('total_fiber', 1), loop('step_count', 2)];
const three = [...two, loop('total_protein', 3)];
const four = [...three, loop('water_intake', 6)];

test.each([
  ['a habit keeps its place', four, 'step_count', {}, 2],
  ['so does one without a ring', four, 'water_intake', WITHOUT_RING, 6],
  ['the backend places a new one while there is room', two, 'net_carbs', {}, undefined],
  ['beside three rings it has none', four, 'net_carbs', {}, 4],
  ['one that never gets a ring goes last', four, 'net_carbs', WITHOUT_RING, 7],
  ['and leaves room for the rings', two, 'water_intake', WITHOUT_RING, 4],
] as const)('%s', (_, habits, metric, options, priority) => {
  expect(getPriority(habits, metric, options)).toBe(priority);
});
