/*
 * Renders `usePull` against the shared `pulls` client and counts how often the pull function runs,
 * once after a failure and once after a change that arrives in the middle of a pull.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { delay } from '@/lib/promiseHelper';

import { pullDaysAnew } from './pullDaysAnew';
import { usePull } from './usePull';

test('what could not be loaded comes without a press or a return to the app, and is not asked for again', async () => {
  jest.useFakeTimers();
  const pull = jest.fn(async () => {}).mockRejectedValueOnce(new Error('Backend error (Code: 502)'));
  const { result } = renderHook(() => usePull('logs', pull, 0, 1));
  await waitFor(() => expect(result.current.isLoadingError).toBe(true));
  // Three steps of 30 seconds leave room for more than one retry, so the count of 2 below proves
  // that asking ends with the first success.
  for (const _ of [1, 2, 3]) await act(() => jest.advanceTimersByTimeAsync(30_000));
  await waitFor(() => expect(result.current).toMatchObject({ isPending: false, isLoadingError: false }));
  expect(pull).toHaveBeenCalledTimes(2);
});

test('what reaches the backend during a first pull is pulled right after it', async () => {
  // The 50 ms keep the first pull running while `pullDaysAnew` invalidates it.
  const pull = jest.fn(() => delay(50));
  renderHook(() => usePull('glucose', pull, 0, 1));
  await waitFor(() => expect(pull).toHaveBeenCalledTimes(1));
  await pullDaysAnew('glucose', [0]);
  await waitFor(() => expect(pull).toHaveBeenCalledTimes(2));
});
