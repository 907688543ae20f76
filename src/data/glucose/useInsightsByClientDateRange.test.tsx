import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { logger } from '@/lib/instrumentation/logger';
import { delay } from '@/lib/promiseHelper';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { useInsightsByClientDateRange } from './useInsightsByClientDateRange';

const standIn = withStandIn({ now: () => new Date('2025-06-18T12:00').getTime() });

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const days = { startClientDate: '2025-06-17', endClientDate: '2025-06-18' };
/**
 * Calls the hook twice in one component, standing for two places on the screen that show the same
 * days.
 */
const open = () =>
  renderHook(() => [useInsightsByClientDateRange(days), useInsightsByClientDateRange(days)] as const, {
    wrapper,
  }).result;
const asked = () => standIn().requests.filter(({ name }) => name === 'GetInsightsByClientDateRange');

beforeEach(async () => {
  atTime('2025-06-18T12:00');
  await signInWithPassword('ann@example.com', 'sample-password');
  // The client is shared by all tests here; insights cached by one would otherwise spare the next
  // its request.
  queryClient.clear();
});

test('asks once for all who show the same days', async () => {
  const result = open();
  await waitFor(() => expect(result.current[0].data).toHaveLength(2));
  // Checks for the very same object, not just an equal one: both callers read one cache entry.
  expect(result.current[1].data).toBe(result.current[0].data);
  expect(asked().map(({ variables }) => variables)).toEqual([
    { startDate: '2025-06-17', endDate: '2025-06-18' },
  ]);
});

test('a refused request leaves no insights, and a line in the log', async () => {
  const log = jest.spyOn(logger, 'error').mockImplementation();
  // With retries on, the query would stay loading through the pauses between attempts before it
  // counts as failed.
  queryClient.setDefaultOptions({ queries: { retry: false } });
  standIn().fail({ on: 'GetInsightsByClientDateRange', code: 'FORBIDDEN' });
  const result = open();
  await waitFor(() => expect(result.current[0]).toEqual({ data: undefined, isLoading: false }));
  expect(log.mock.calls.map(([text]) => text)).toContainEqual(
    expect.stringContaining('[useInsightsByDateRangeQuery] - '),
  );
});

test('a later refusal hides none that are known', async () => {
  jest.spyOn(logger, 'error').mockImplementation();
  queryClient.setDefaultOptions({ queries: { retry: false } });
  const result = open();
  await waitFor(() => expect(result.current[0].data).toHaveLength(2));
  standIn().fail({ on: 'GetInsightsByClientDateRange', code: 'FORBIDDEN' });
  await act(async () => {
    // Marks the cached insights as stale and fetches them again, as the hook is still mounted;
    // this time the request is refused.
    await queryClient.invalidateQueries();
    await delay(0);
  });
  // Makes sure the second request really did fail; otherwise the last check would pass without
  // proving anything.
  expect(
    queryClient
      .getQueryCache()
      .getAll()
      .some(({ state }) => state.status === 'error'),
  ).toBe(true);
  expect(result.current[0].data).toHaveLength(2);
});
