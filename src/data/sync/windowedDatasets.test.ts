/*
 * Drives the walks with a fake dataset that records each window it is asked for, while the flags
 * live in the real test database. Windows and flags are compared as whole days relative to today,
 * so 0 is today, 1 tomorrow and -9 nine days ago. The walks share their flags, and the order of
 * calls within a test therefore matters.
 */
import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';

import { schemas } from '@/data/dbConfig/appSchema';
import { database } from '@/data/dbConfig/database';
import { GlucoseSchema } from '@/data/dbConfig/GlucoseSchema';
import { getSyncControlFlagAsNumber } from '@/data/syncControl/getSyncControlFlag';
import { setSyncControlFlag } from '@/data/syncControl/setSyncControlFlag';
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';
import { insert } from '@/lib/database/operations';
import { delay } from '@/lib/promiseHelper';
import { atTime } from '@test/atTime';

import { resetControlFlagsIfTableIsEmpty } from './resetControlFlagsIfTableIsEmpty';
import { syncDataBackwards } from './syncDataBackwards';
import { syncDataForwards } from './syncDataForwards';
import type { WindowedDataset } from './WindowedDataset';

const { LOGS_FETCHED_FROM, LOGS_FETCHED_TO, USER_STARTED_AT } = SyncControlFlags;
/**
 * Filled by the fake pull and emptied before each test.
 */
let pulled: [from: Date, to: Date][];
const logs: WindowedDataset = {
  name: 'logs',
  syncPerBatch: async (_direction, from, to) => {
    pulled.push([from, to]);
    return { created: 1, updated: 0, deleted: 0 };
  },
  maxBatchIterations: 2,
  daysToSync: 15,
  syncControlFlagFrom: LOGS_FETCHED_FROM,
  syncControlFlagTo: LOGS_FETCHED_TO,
  // Null stands for an empty table; a test that needs a stored record overrides this.
  mostRecentRecordByUpdatedAt: async () => null,
};

const inDays = (days: number) => startOfDay(addDays(new Date(), days)).getTime();
/**
 * The inverse of `inDays`. It counts calendar days, so the time of day and days of 23 or 25 hours
 * make no difference.
 */
const fromToday = (date: Date | number) => differenceInCalendarDays(date, new Date());
const pulledDays = () => pulled.map((window) => window.map(fromToday));
const flag = async (key: typeof LOGS_FETCHED_FROM | typeof LOGS_FETCHED_TO) =>
  fromToday(await getSyncControlFlagAsNumber(key));

beforeEach(async () => {
  atTime('2025-06-18T12:00');
  pulled = [];
  await database.write((writer) => writer.reset());
  // A start far in the past keeps the backwards walks going until they run out of windows, unless
  // a test moves it.
  await setSyncControlFlag(USER_STARTED_AT, inDays(-400));
});

test('goes forwards from the last pulled day to tomorrow, two windows at a time', async () => {
  await setSyncControlFlag(LOGS_FETCHED_TO, inDays(-40));
  expect(await syncDataForwards(logs)).toMatchObject({ created: 2 });
  // The second window, -24 to -9, used up the two iterations. Its last day becomes the edge, and
  // the next walk begins with it.
  expect(await flag(LOGS_FETCHED_TO)).toBe(-9);
  await syncDataForwards(logs);
  await syncDataForwards(logs);
  expect(pulledDays()).toEqual([
    [-40, -25],
    [-24, -9],
    [-9, 1],
    [0, 1],
  ]);
  // From tomorrow on, the window would be a single day, so nothing is pulled.
  await setSyncControlFlag(LOGS_FETCHED_TO, inDays(1));
  expect(await syncDataForwards(logs)).toMatchObject({ created: 0 });
});

test('goes backwards until the start of the member or of the dataset', async () => {
  await syncDataBackwards(logs);
  expect(pulledDays()).toEqual([
    [-13, 1],
    [-29, -14],
  ]);
  expect(await flag(LOGS_FETCHED_FROM)).toBe(-29);
  // The stored edge already equals the dataset's limit, so the walk is done before its first
  // window.
  await syncDataBackwards({ ...logs, syncBackwardsUntil: inDays(-29) });
  expect(pulled).toHaveLength(2);
  // From -29 one window reaches -44, which is before the start at -40, so the second permitted
  // window is not pulled.
  await setSyncControlFlag(USER_STARTED_AT, inDays(-40));
  await syncDataBackwards(logs);
  expect(pulledDays().slice(2)).toEqual([[-44, -29]]);
});

test('begins anew when nothing is stored', async () => {
  await setSyncControlFlag(LOGS_FETCHED_FROM, inDays(-90));
  // Any record counts as stored, even an empty object, and the flag stays as it was.
  await resetControlFlagsIfTableIsEmpty({ ...logs, mostRecentRecordByUpdatedAt: async () => ({}) });
  expect(await flag(LOGS_FETCHED_FROM)).toBe(-90);
  await resetControlFlagsIfTableIsEmpty(logs);
  expect(await getSyncControlFlagAsNumber(LOGS_FETCHED_FROM)).toBe(0);
  // The upper edge was set to today, so the walk starts there and not at yesterday, as it would
  // without a flag.
  await syncDataForwards(logs);
  expect(pulledDays()).toEqual([[0, 1]]);
});

// The times lie close to midnight, where an hour gained or lost by a clock change is enough to
// push an edge onto the neighbouring day.
test.each(['2025-03-20T00:10', '2025-11-09T23:50', '2025-03-09T00:30', '2025-11-02T00:30'])(
  'leaves out no day when the clocks change (%s)',
  async (now) => {
    atTime(now);
    await syncDataBackwards(logs);
    await syncDataBackwards(logs);
    // The second walk begins with the day that the first one ended with.
    expect(pulledDays()).toEqual([
      [-13, 1],
      [-29, -14],
      [-44, -29],
      [-60, -45],
    ]);
    // Each window has to run from the first to the last moment of its local days, or part of a day
    // would be left out.
    expect(pulled.map(([from]) => from)).toEqual(pulled.map(([from]) => startOfDay(from)));
    expect(pulled.map(([, to]) => to)).toEqual(pulled.map(([, to]) => endOfDay(to)));
  },
);

test('a walk that began before the database was emptied stores nothing', async () => {
  const syncPerBatch: WindowedDataset['syncPerBatch'] = async (...window) => {
    // Read when the pull begins, as a real pull would do, so that the write after the answer
    // carries the old count and is refused.
    const { resets } = database;
    await delay(20); // the backend answers
    await database.write((writer) => writer.batch([insert(GlucoseSchema, {})]), resets);
    return logs.syncPerBatch(...window);
  };
  const walks = [syncDataForwards, syncDataBackwards].map((walk) => walk({ ...logs, syncPerBatch }));
  // Collected before the reset, so that both rejections have a handler by the time they occur.
  const ended = Promise.allSettled(walks);
  // After 5 ms the walks are meant to be waiting for their answers, which take 20 ms, so that the
  // reset falls in between.
  await delay(5);
  await database.write((writer) => writer.reset());
  expect(await ended).toMatchObject([{ status: 'rejected' }, { status: 'rejected' }]);
  expect(await Promise.all(schemas.map((table) => database.query(table).count()))).toEqual(
    schemas.map(() => 0),
  );
});
