/*
 * Mounts the history sync together with a view of one day and follows that day from pending to its
 * habits, or to failure. The backend query is mocked, while the query client and the store are the
 * real ones, so paging, errors and refetching run as in the app. Both are emptied before each
 * test, because they outlive a rendered hook.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { resetMemberData } from '@/lib/memberData';
import { atTime } from '@test/atTime';

import { getTargetsHistoryQuery } from './getTargetsHistoryQuery';
import { useHabitProgressQuery } from './habitHistoryHooks';
import { useHabitHistoryStore } from './useHabitHistoryStore';
import { useHabitHistorySync } from './useHabitHistorySync';

jest.mock('./getTargetsHistoryQuery');
const load = jest.mocked(getTargetsHistoryQuery);

const steps = { metric: 'step_count', goal: 10_000, actual: 4000 } as const;
/** The member's habits began on March 20. */
const answer = async (startDate: string) => ({
  allConfiguredTargets: [],
  history: startDate < '2025-03-20' ? [{ date: '2025-03-20', attainments: [steps] }] : [],
  streaks: [],
});

function follow(day: string) {
  // Set before the first render, so that the sync already knows how far back it has to load.
  useHabitHistoryStore.getState().setEarliestDateToLoad(day);
  const useDay = () => {
    useHabitHistorySync();
    const { data, isLoadingError, isPending, refetch } = useHabitProgressQuery(day);
    return { state: isLoadingError ? 'failed' : isPending ? 'pending' : data, refetch };
  };
  return renderHook(useDay, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  }).result;
}

beforeEach(async () => {
  atTime(new Date('2025-03-31T12:00'));
  queryClient.clear();
  // By default the query client tries a failed query again after a delay. Without this a single
  // rejection would not show as a failure.
  queryClient.setDefaultOptions({ queries: { retry: false } });
  // The reset also drops one-time answers that an earlier test left unused.
  load.mockReset().mockImplementation(answer);
  await resetMemberData();
});

// The first day is on the newest page. The second lies before all habits, so it is known to be
// empty only once the paging has come to its end.
test.each([
  ['2025-03-20', [steps]],
  ['2024-12-24', []],
])('on %s', async (day, habits) => {
  const result = follow(day);
  expect(result.current.state).toBe('pending');
  await waitFor(() => expect(result.current.state).toEqual(habits));
});

test('a history that fails says so, and comes when it is asked for again', async () => {
  load.mockRejectedValueOnce(new Error('refused'));
  const result = follow('2025-03-20');
  await waitFor(() => expect(result.current.state).toBe('failed'));
  await act(async () => result.current.refetch());
  await waitFor(() => expect(result.current.state).toEqual([steps]));
});

test('so does a history of which only the older part fails', async () => {
  // The newest page loads and the one before it is refused. The wanted day is older than both, so
  // it must report the failure and not stay pending.
  load.mockImplementationOnce(answer).mockRejectedValueOnce(new Error('refused'));
  const result = follow('2024-12-24');
  await waitFor(() => expect(result.current.state).toBe('failed'));
  await act(async () => result.current.refetch());
  await waitFor(() => expect(result.current.state).toEqual([]));
});

test('a day that began while the app was open loads when a view asks for it', async () => {
  const result = follow('2025-03-31');
  await waitFor(() => expect(result.current.state).toEqual([]));
  atTime(new Date('2025-04-01T00:02'));
  // This hook mounts neither the sync nor a query provider. The one from follow is still mounted.
  const { result: next } = renderHook(() => useHabitProgressQuery('2025-04-01'));
  await waitFor(() => expect(next.current.isPending).toBe(false));
});
