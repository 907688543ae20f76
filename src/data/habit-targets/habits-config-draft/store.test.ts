import { ProgramType } from '@/data/gql/enums';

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
