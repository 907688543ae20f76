/*
 * Covers the habits that go on without a ring: in the draft store, where giving a habit a ring
 * drops it from the secondary ones, and in `sortFormerHabits`, which parts the habits missing from
 * the new targets into kept and ended.
 */
import { ProgramType } from '@/data/gql/enums';

import { sortFormerHabits } from './formerHabits';
import { selectSecondaryHabits, useHabitsConfigDraftStore } from './store';

test('a habit that gets its ring back is no longer kept without one', () => {
  const { keepAsSecondary, selectHabit, startProgramChange } = useHabitsConfigDraftStore.getState();
  startProgramChange(ProgramType.ExploreMetabolism);
  keepAsSecondary([
    { metricType: 'step_count', targetValue: 8000 },
    { metricType: 'total_fiber', targetValue: 30 },
  ]);
  selectHabit('step_count', 9000);
  expect(selectSecondaryHabits(useHabitsConfigDraftStore.getState())).toEqual([
    { metricType: 'total_fiber', targetValue: 30 },
  ]);
});

test('of the former loops only one ends that the member was asked about', () => {
  const habits = (['step_count', 'total_fiber', 'water_intake'] as const).map((metricType, index) => ({
    metricType,
    targetValue: 10,
    priority: index + 1,
  }));
  // With no targets all three are former. `step_count` is kept by choice and `water_intake`
  // because it was not offered; `total_fiber` was offered and left out.
  const { ended } = sortFormerHabits(habits, {
    targets: {},
    secondaryHabits: habits.slice(0, 1),
    offeredAsSecondary: ['step_count', 'total_fiber'],
  });
  expect(ended.map(({ metricType }) => metricType)).toEqual(['total_fiber']);
});
