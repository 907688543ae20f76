/*
 * Checks what `useHabitProgressQuery` reports for a day without stored progress, by setting the
 * store's two flags and rendering the hook for a day counted from today.
 */
import { renderHook } from '@testing-library/react-native';

import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import { useHabitProgressQuery } from './habitHistoryHooks';
import { useHabitHistoryStore } from './useHabitHistoryStore';

const today = getTodaysDateFormatted();
const WAITS = { data: undefined, isPending: true, isLoadingError: false };
const HAS_FAILED = { data: undefined, isPending: false, isLoadingError: true };
const HAS_NONE = { data: [], isPending: false, isLoadingError: false };

test.each([
  ['a day that is not loaded yet waits', -90, {}, WAITS],
  ['until that fails', -90, { hasFailed: true }, HAS_FAILED],
  ['a day before the whole history had no habits', -90, { isWhole: true }, HAS_NONE],
  ['but today is not known from an older one', 0, { isWhole: true }, WAITS],
])('%s', (_, days, state, expected) => {
  // Both flags are reset before the case's own state is spread over them, because the store is
  // shared and would carry a flag from one case to the next.
  useHabitHistoryStore.setState({ hasFailed: false, isWhole: false, ...state });
  const { result } = renderHook(() => useHabitProgressQuery(shiftClientDate(today, days)));
  expect(result.current).toMatchObject(expected);
});
