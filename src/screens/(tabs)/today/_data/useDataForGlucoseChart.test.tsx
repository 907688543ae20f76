/*
 * Tests the glucose chart's hook against a real local database and a simulated backend, with the
 * clock set to noon on 18 June 2025. The first test follows a change of day and a write that
 * changes nothing. The second covers a start with empty storage, with and without a working
 * backend. The third covers the chart that is kept for the next start. The tests share the query
 * client, the database and the storage, so the second one clears them itself.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { endOfDay } from 'date-fns/endOfDay';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { database } from '@/data/dbConfig/database';
import { GlucoseSchema } from '@/data/dbConfig/GlucoseSchema';
import { pulls } from '@/data/sync/pulls';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { update } from '@/lib/database/operations';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { delay } from '@/lib/promiseHelper';
import { AppStorage } from '@/lib/storage/AppStorage';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { type RangedGlucoseChartData, useDataForGlucoseChart } from './useDataForGlucoseChart';

// Without a member, the hooks under test get no profile to work with.
jest.mock('@/data/user/useMe', () => ({ useMe: () => ({ me: null }) }));

const standIn = withStandIn({ now: () => new Date('2025-06-18T12:00').getTime() });
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));
beforeEach(() => atTime('2025-06-18T12:00'));

test('the chart of a day stays whole until that of the next one is in, and equal rows draw nothing', async () => {
  // Holds each distinct result in order. A render that returns the same object as before adds
  // nothing.
  const seen: (RangedGlucoseChartData | null)[] = [];
  const startOf = (day: string) => parseDate(day).getTime();
  const { rerender, result } = renderHook(
    ({ day }: { day: string }) => {
      const data = useDataForGlucoseChart(startOf(day), endOfDay(parseDate(day)).getTime());
      if (data !== seen.at(-1)) seen.push(data);
      return data;
    },
    { initialProps: { day: '2025-06-17' }, wrapper },
  );
  // Complete means the asked day, more than 1000 readings and at least one food entry, so a chart
  // that still lacks its logs does not pass.
  const isComplete = (day: string) => () => {
    expect(result.current?.range[0]).toBe(startOf(day));
    expect(result.current?.metrics.length).toBeGreaterThan(1000);
    expect(result.current?.entries.some(({ type }) => type.startsWith('FOOD'))).toBe(true);
  };
  await waitFor(isComplete('2025-06-17'));

  seen.length = 0;
  rerender({ day: '2025-06-16' });
  await waitFor(isComplete('2025-06-16'));
  // Each chart seen during the change must hold readings of its own range alone. A null in between
  // would fail as well, because undefined is not true.
  for (const data of seen) {
    const [start, end] = data?.range ?? [];
    expect(data?.metrics.every(({ timestamp }) => start! <= timestamp && timestamp <= end!)).toBe(true);
  }

  // Gives the remaining pulls time to write, so that the comparison below starts from a settled
  // chart.
  await act(() => delay(500));
  expect(standIn().requests.length).toBeGreaterThan(0);
  const before = result.current;
  // The row is written with the value it has. The database announces a change, but the chart must
  // remain the very same object.
  const [row] = await database.query(GlucoseSchema).fetch();
  await act(() =>
    database.write((writer) => writer.batch([update(GlucoseSchema, row!, { value: row!.value })])),
  );
  await act(() => delay(100));
  expect(result.current).toBe(before);
});

test("without a chart to remember, today's waits for the newest readings, and for nothing that fails", async () => {
  // The clock stands at 12:00, so the window ends at 14:00 and, 26 hours long, starts at 12:00 the
  // day before.
  const end = Date.now() + 2 * HOUR_MS;
  const openChart = async () => {
    AppStorage.clearDb();
    pulls.clear();
    await database.write((writer) => writer.reset());
    const seen: (RangedGlucoseChartData | null)[] = [];
    const { unmount } = renderHook(() => seen.push(useDataForGlucoseChart(end - 26 * HOUR_MS, end)), {
      wrapper,
    });
    await waitFor(() => expect(seen.at(-1)).not.toBeNull());
    unmount();
    // The first chart that was drawn counts, not the last: a chart without the newest readings
    // must not have come before it.
    return seen.find((data) => data !== null);
  };
  // The newest reading has to be later than 11:00.
  expect((await openChart())?.metrics.at(-1)?.timestamp).toBeGreaterThan(Date.now() - HOUR_MS);

  // With the pulls failing and the tables empty, the chart must still appear, with no readings.
  standIn().fail({ on: '*', status: 502, times: 1000 });
  expect((await openChart())?.metrics).toEqual([]);
});

test("the next start draws today's glucose before the database answers, but no other day's, nor another member's", async () => {
  const end = Date.now() + 2 * HOUR_MS;
  const openChart = (from: number, to: number) =>
    renderHook(() => useDataForGlucoseChart(from, to), { wrapper });
  const first = openChart(end - 26 * HOUR_MS, end);
  await waitFor(() => expect(first.result.current?.metrics.length).toBeGreaterThan(1000));
  await act(() => delay(50)); // it is kept when the phone is idle
  first.unmount();

  // Unmounts right after the first render, so the result is what was there without waiting for the
  // database.
  const atOnce = (from: number, to: number) => {
    const { result, unmount } = openChart(from, to);
    unmount();
    return result.current;
  };
  // Half an hour later the window runs from 12:30 to 14:30. The kept one ended at 14:00, after the
  // new start, so it is used with the new range.
  atTime('2025-06-18T12:30');
  const later = end + HOUR_MS / 2;
  const today = [later - 26 * HOUR_MS, later] as const;
  expect(atOnce(...today)?.range).toEqual(today);
  expect(atOnce(...today)?.metrics.length).toBeGreaterThan(1000);
  // 17 June is over at this time, so nothing remembered may stand in for it.
  const dayBefore = parseDate('2025-06-17');
  expect(atOnce(dayBefore.getTime(), endOfDay(dayBefore).getTime())).toBeNull();

  AppStorage.clearDb();
  expect(atOnce(...today)).toBeNull();
});
