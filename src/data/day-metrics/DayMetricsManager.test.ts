/*
 * Tests when DayMetricsManager loads a day's metrics and when it makes do with what it has. Only
 * the loader is mocked, so the query cache, the member stores and the manager work together as in
 * the app, under a clock that the tests move. The number of loader calls shows whether a day was
 * really read again.
 */
import { queryClient } from '@/data/backend/queryClient';
import { markSignOut } from '@/lib/auth/watchSignOut';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { resetMemberData } from '@/lib/memberData';

import { DayMetricsManager } from './DayMetricsManager';
import { loadMetricsData } from './loadMetricsData';

jest.mock('./loadMetricsData');
const load = jest.mocked(loadMetricsData);
const steps = (value: number) => ({
  getDayAggregateMetrics: [{ type: 'step_count', value, comparisons: [] }],
});
const read = DayMetricsManager.getMetricsSnapshotForDate;
/**
 * Lets pending promises finish without moving the clock, so the age of the data stays the same.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

const TODAY = '2026-05-20';
const YESTERDAY = '2026-05-19';

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 20, 12) });
  load.mockReset().mockResolvedValue(steps(100));
  // The cache and the member's stores outlive a test; a day left in either would change the number
  // of loads in the next one.
  queryClient.clear();
  await resetMemberData();
});

test('a day is read once at a time, and its list stays the same object while it says the same', async () => {
  const nothing = read(TODAY);
  expect(read(TODAY)).toBe(nothing);
  DayMetricsManager.reloadMetricsData(TODAY);
  await settle();
  expect(load).toHaveBeenCalledTimes(1);

  const first = read(TODAY);
  load.mockResolvedValue(steps(100));
  DayMetricsManager.reloadMetricsData(TODAY, true);
  await settle();
  expect(load).toHaveBeenCalledTimes(2);
  expect(read(TODAY)).toBe(first);
});

test('a log that is saved while the day is being read still counts', async () => {
  read(TODAY);
  load.mockResolvedValue(steps(900));
  // While the first read is under way, forcing only marks the day. Two marks lead to one further
  // read, hence two loads and not three.
  DayMetricsManager.reloadMetricsData(TODAY, true);
  DayMetricsManager.reloadMetricsData(TODAY, true);
  await settle();
  expect(load).toHaveBeenCalledTimes(2);
  expect(read(TODAY)).toMatchObject([{ value: 900 }]);
});

test("today's sums are read again after more than five minutes", async () => {
  read(TODAY);
  await settle();
  // Whole minutes are compared with a limit of five: at 5 the data still holds, at 6 it is due.
  await jest.advanceTimersByTimeAsync(5 * MINUTE_MS);
  read(TODAY);
  expect(load).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(MINUTE_MS);
  read(TODAY);
  expect(load).toHaveBeenCalledTimes(2);
});

test('a day that was read before its end is read once more after it', async () => {
  jest.setSystemTime(new Date(2026, 4, 19, 21));
  read(YESTERDAY);
  await settle();
  jest.setSystemTime(new Date(2026, 4, 20, 8));
  load.mockResolvedValue(steps(900));
  // The last load was at 21:00 on the day itself, so the day is due. The cached answer is eleven
  // hours old, more than the eight hours since the day ended, so it is fetched anew.
  read(YESTERDAY);
  await settle();
  expect(read(YESTERDAY)).toMatchObject([{ value: 900 }]);
  // This answer came after the day was over, so an unforced reload takes it from the cache.
  DayMetricsManager.reloadMetricsData(YESTERDAY);
  await settle();
  expect(load).toHaveBeenCalledTimes(2);
});

test('what comes after the sign-out is not kept', async () => {
  let answer: (metrics: ReturnType<typeof steps>) => void = () => {};
  // The answer is held back so that it can arrive after the sign-out.
  load.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  read(TODAY);
  markSignOut();
  await resetMemberData();
  answer(steps(5000));
  await settle();
  load.mockResolvedValue(steps(1));
  expect(read(TODAY)).toEqual([]);
});
