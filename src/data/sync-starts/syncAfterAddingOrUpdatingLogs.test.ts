import { subDays } from 'date-fns/subDays';

import { database } from '@/data/dbConfig/database';
import { SyncControlSchema } from '@/data/dbConfig/SyncControlSchema';
import { createLogAndMarkItAsPending } from '@/data/logs/LogsWriter';
import { getActiveZonesForLogTimestamp } from '@/data/zones/zoneQueries';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { monitoring, silentSender } from '@/platform/monitoring';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { syncAfterAddingOrUpdatingLogs } from './syncAfterAddingOrUpdatingLogs';

// No photo waits in these tests.
jest.mock('@/platform/photoFile', () => ({}));
jest.mock('@/data/images/preloadImage', () => ({}));

// They look for longer than any test lasts.
jest.mock('@/data/insights/pollForInsights', () => ({ pollForInsights: () => {} }));
jest.mock('@/data/logs/followAnalyses', () => ({ followAnalyses: async () => {} }));

const now = new Date('2025-06-18T12:00');
const standIn = withStandIn({ now: () => now.getTime() });
/**
 * Each refreshed day forces a pull of its anomalies, so the first dates of these requests tell
 * which days were refreshed, and in which order.
 */
const askedDays = () =>
  standIn()
    .requests.filter(({ name }) => name === 'PaginatedAnomaliesInRange')
    .map(({ variables }) => (variables as { fromDate: string }).fromDate);

beforeEach(async () => {
  atTime(now);
  await database.write((writer) => writer.reset());
  await signInWithPassword('ann@example.com', 'sample-password');
  // Emptied last, so that requests made while signing in are not counted.
  standIn().requests.length = 0;
});

test('a meal of a past day has its zone with the score after one sync', async () => {
  // Three days before 18 June, at 03:00 on 15 June. setHours returns milliseconds, so this is a
  // number.
  const timestamp = subDays(now, 3).setHours(3);
  await createLogAndMarkItAsPending({ type: 'FOOD_WITH_MACROS', timestamp }, { description: 'two eggs' });
  // Three times but two days: the second is a minute after the first and must not cause another
  // refresh of 15 June.
  await syncAfterAddingOrUpdatingLogs([timestamp, timestamp + 60_000, now]);
  const [zone] = await getActiveZonesForLogTimestamp(timestamp + 1);
  expect(zone).toMatchObject({ pubId: expect.not.stringContaining('temp-'), score: expect.any(Number) });
  expect(askedDays()).toEqual(['2025-06-15', '2025-06-18']);
});

test('every pull refused: the log stands, and each failure is logged once', async () => {
  const log = jest.fn();
  monitoring.setSender({ ...silentSender, log });
  for (const name of ['Anomalies', 'GlucoseExclusions', 'GlucoseStates'])
    standIn().fail({ on: `Paginated${name}InRange`, status: 500, times: 9 });
  await syncAfterAddingOrUpdatingLogs([subDays(now, 3)]);
  // The refresh of a day does not wait for these three pulls, so their failures may be logged
  // after the sync has ended.
  await new Promise((resolve) => setTimeout(resolve, 200));
  const failures: string[] = log.mock.calls.flatMap(([level, line]) => (level === 'error' ? [line] : []));
  // Sorted, because the three pulls run side by side and may fail in any order.
  expect(failures.sort((one, other) => one.localeCompare(other))).toEqual([
    '[syncInBackground] Rejected sync in anomalies',
    '[syncInBackground] Rejected sync in glucose_states',
    '[syncInBackground] Rejected sync in ignored_glucose',
  ]);
});

test('nothing is pulled any more when the member has signed out while a log was being sent', async () => {
  await createLogAndMarkItAsPending({ type: 'NOTE', timestamp: now.getTime(), title: 'A note' });
  // The answer to the sent log takes 300 ms, so the reset after 150 ms falls while it is still
  // awaited.
  standIn().fail({ on: 'CreateLog', delayMs: 300 });
  const sync = syncAfterAddingOrUpdatingLogs([now]).catch(() => 'stopped');
  await new Promise((resolve) => setTimeout(resolve, 150));
  await database.write((writer) => writer.reset());
  expect(await sync).toBe('stopped');
  // The reset has emptied this table, and a sync that went on to pull must not fill it again.
  expect(await database.query(SyncControlSchema).count()).toBe(0);
});
