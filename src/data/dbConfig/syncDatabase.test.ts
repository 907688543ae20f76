import { addDays } from 'date-fns/addDays';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';

import { queryClient } from '@/data/backend/queryClient';
import { getDayStatsInRange } from '@/data/dayStats/dayStatsQueries';
import { useSession } from '@/data/session/useSession';
import { getSyncControlFlagAsNumber } from '@/data/syncControl/getSyncControlFlag';
import { setDatabaseIsSyncing } from '@/data/syncControl/setSyncControlFlag';
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { schemas } from './appSchema';
import { database } from './database';
import { GlucoseSchema } from './GlucoseSchema';
import { resetDatabaseSyncStatus, syncDatabaseAfterImport, syncDatabaseWithTimeout } from './syncDatabase';

// No photo waits in these tests.
jest.mock('@/platform/photoFile', () => ({}));
jest.mock('@/data/images/preloadImage', () => ({}));

const today = new Date('2025-06-18T12:00');
let now = today;
const standIn = withStandIn({ now: () => now.getTime() });
const goTo = (time: Date) => atTime((now = time));

/** A run that begins long enough after the one before. */
let elapsed = 0;
/**
 * 3000 equals the shortest pause, which is checked with a plain less-than, so a call exactly 3000
 * ms later starts a run of its own. The sum is not set back between tests, so no test begins
 * earlier than the last run of the one before.
 */
const sync = () => {
  elapsed += 3000;
  return syncDatabaseWithTimeout();
};
const asked = (name: string) => standIn().requests.filter((request) => request.name === name).length;

afterEach(() => jest.restoreAllMocks());
beforeEach(async () => {
  goTo(today);
  // Bound before the spy is set: a mock that called performance.now itself would call itself
  // without end.
  const clock = performance.now.bind(performance);
  jest.spyOn(performance, 'now').mockImplementation(() => clock() + elapsed);
  await database.write((writer) => writer.reset());
  queryClient.clear();
  await signInWithPassword('ann@example.com', 'sample-password');
  useSession.setState({ loggedIn: true });
});

test('pulls all datasets in one run that quick calls share; a second run without news writes nothing', async () => {
  const runs = await Promise.all([syncDatabaseWithTimeout(), syncDatabaseWithTimeout()]);
  expect(runs[0]).toBe(runs[1]);
  expect(Object.keys(runs[0]?.fulfilled ?? {})).toEqual([
    'daily_data',
    'logs_zones',
    'insights',
    'userFeedTemplates',
    'images',
  ]);
  expect(runs[0]?.rejected).toEqual({});
  expect(asked('SyncDailyData')).toBe(1);
  expect(await database.query(GlucoseSchema).count()).toBeGreaterThan(400);

  // Tables whose names begin with "sync" are not watched, since a run sets and clears its own mark
  // even without news.
  const changed: string[] = [];
  // Feed templates are pulled at some runs only, by chance.
  const watched = schemas.filter(({ name }) => !/^sync|templates/.test(name));
  const subscriptions = watched.map((table) => {
    // An observed query first hands out its present rows, which is no change, so the first call is
    // swallowed.
    let isFirst = true;
    return database
      .query(table)
      .observe()
      .subscribe(() => (isFirst ? (isFirst = false) : changed.push(table.name)));
  });
  // Lets those first calls arrive before the second run; the wait after it gives late writes time
  // to show.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect((await sync())?.rejected).toEqual({});
  await new Promise((resolve) => setTimeout(resolve, 100));
  subscriptions.forEach((subscription) => subscription.unsubscribe());
  expect(changed).toEqual([]);
});

test('what was imported during a run is pulled by another one that follows it, once for all who wait', async () => {
  standIn().fail({ on: 'SyncDailyData', delayMs: 300 });
  const before = asked('SyncDailyData');
  const running = sync();
  // Once the request is out, the run has set its mark, so the next call is refused with null.
  while (asked('SyncDailyData') === before) await new Promise((resolve) => setTimeout(resolve, 10));
  expect(await sync()).toBeNull();
  // Both wait for allEnded, which still holds the first run although the refused one started
  // later. They share one follow-up, so the count is before + 1 here and before + 2 at the end.
  const imports = [syncDatabaseAfterImport(), syncDatabaseAfterImport()];
  expect(asked('SyncDailyData')).toBe(before + 1);
  const [first, second] = await Promise.all(imports);
  expect(first?.rejected).toEqual({});
  expect(second).toBe(first);
  expect(await running).not.toBe(first);
  expect(asked('SyncDailyData')).toBe(before + 2);
});

test('a dataset that fails is named and keeps no other back', async () => {
  standIn().fail({ on: 'PaginatedInsightsInRange', status: 502 });
  const result = await sync();
  expect(Object.keys(result?.fulfilled ?? {})).toEqual([
    'daily_data',
    'logs_zones',
    'userFeedTemplates',
    'images',
  ]);
  expect(result?.rejected).toEqual({
    insights: '[handleSyncResultPromises] Dataset: insights => BackendError: Backend error (Code: 502)',
  });
});

test('a run that was killed with the app keeps the next one back only until the next start', async () => {
  await setDatabaseIsSyncing(true);
  expect(await sync()).toBeNull();
  // Needs no await: the call replaces statusIsReset at once, and the next run waits for that
  // before it reads the mark.
  void resetDatabaseSyncStatus();
  expect((await sync())?.rejected).toEqual({});
});

test('nobody signed in: nothing is pulled', async () => {
  useSession.setState({ loggedIn: false });
  const before = standIn().requests.length;
  expect(await sync()).toBeNull();
  expect(standIn().requests.length).toBe(before);
});

test('after weeks away every day gets its statistics, at the second try if the first one fails', async () => {
  await sync();
  goTo(addDays(today, 75));
  await signInWithPassword('ann@example.com', 'sample-password');
  standIn().fail({ on: 'PaginatedDayStatsInRange', status: 502 });
  const missingDays = async () => {
    await sync();
    const stored = (await getDayStatsInRange(0, now.getTime())).map(({ id }) => id);
    const days = eachDayOfInterval({ start: today, end: now }).map((day) => formatDate(day));
    return days.filter((day) => !stored.includes(day)).length;
  };
  // 18 June to 1 September makes 76 days, both ends counted. After the failed request 32 of them
  // have statistics and 44 do not; the next run fills the gap.
  expect(await missingDays()).toBe(44);
  expect(await missingDays()).toBe(0);
});

test('a sync that is under way when the database is emptied leaves it empty', async () => {
  standIn().fail({ on: '*', times: 100, delayMs: 100 });
  const before = asked('SyncDailyData');
  const running = sync();
  // The reset has to fall into a run that still waits for answers, so the first request must be
  // out.
  while (asked('SyncDailyData') === before) await new Promise((resolve) => setTimeout(resolve, 10));
  await database.write((writer) => writer.reset());
  expect((await running)?.rejected).toHaveProperty('logs_zones');
  const counts = await Promise.all(schemas.map((table) => database.query(table).count()));
  expect(counts).toEqual(schemas.map(() => 0));
});

test('what was pulled by a clock that was a day ahead does not keep the news of today out', async () => {
  goTo(addDays(today, 1));
  await signInWithPassword('ann@example.com', 'sample-password');
  await sync();
  goTo(today);
  await signInWithPassword('ann@example.com', 'sample-password');
  const before = asked('PaginatedLogsInRange');
  // The run of 19 June left a mark that lies ahead of today. It has to be forgotten before the
  // pull, or the logs of today would count as fetched.
  await sync();
  expect(asked('PaginatedLogsInRange')).toBeGreaterThan(before);
  expect(await getSyncControlFlagAsNumber(SyncControlFlags.LOGS_FETCHED_TO)).toBeLessThan(today.getTime());
});
