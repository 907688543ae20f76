/*
 * Checks how a stored history of targets is cut down to a window of days, with the hook reading
 * the history that the test puts in the store.
 */
import { renderHook } from '@testing-library/react-native';

import { useHabitHistoryStore } from './useHabitHistoryStore';
import { useTrendLinesForMetric } from './useTrendLinesForMetric';

test('a target has a line only where it held for some time within the days', () => {
  const history = [
    { startDate: '2025-06-01', endDate: '2025-06-10', targetValue: 7000 },
    { startDate: '2025-06-10', endDate: '2025-06-12', targetValue: 8000 },
    { startDate: '2025-06-12', endDate: '2025-06-12', targetValue: 8500 },
    { startDate: '2025-06-12', targetValue: 9000 },
  ];
  useHabitHistoryStore.setState({ configurationsByMetric: new Map([['step_count', history]]) });
  const targetsFrom = (startDate: string, endDate: string) =>
    renderHook(() =>
      useTrendLinesForMetric({ metric: 'step_count', startDate, endDate }),
    ).result.current?.map(({ value }) => value);
  // The 7000 ended at the midnight on which this window begins, and 8500 began and ended on one
  // day, so both last no time.
  expect(targetsFrom('2025-06-10', '2025-06-16')).toEqual([8000, 9000]);
  // The window ends 1 ms after midnight of 12 June, which leaves 9000 just that millisecond.
  expect(targetsFrom('2025-06-06', '2025-06-12')).toEqual([7000, 8000, 9000]);
  expect(targetsFrom('2025-05-20', '2025-05-31')).toEqual([]);
});
