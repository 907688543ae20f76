/*
 * Checks which days maybeSyncData pulls and which it then marks as synced. A mark spares a past
 * day further pulls, so the tests look for the cases in which none may be set or an old one must
 * go: a failed pull, a day that was not over, and a change that arrives during a pull. The later
 * tests hold the answer back by hand, to place a second call or a change at an exact moment of a
 * running pull.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';

import { database } from '@/data/dbConfig/database';
import { SyncedDaysSchema } from '@/data/dbConfig/SyncedDaysSchema';
import { resetAllSyncControlFlags } from '@/data/syncControl/resetAllSyncControlFlags';
import { markDayAsSyncedForDataset } from '@/data/syncControl/syncedDays';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { atTime } from '@test/atTime';

import { maybeSyncData } from './maybeSyncData';
import { pullDaysAnew } from './pullDaysAnew';

/**
 * Months count from 0, so 5 is June. The time of 09:00 lies inside the day, which lets the tests
 * see that whole days are asked for.
 */
const day = (date: number) => new Date(2025, 5, date, 9);
const syncedDays = async () => {
  const rows = await database.query(SyncedDaysSchema).sortBy('day').fetch();
  return rows.map((row) => `${row.dataset} ${row.day.slice(-2)}`);
};

interface Options {
  forceSync?: boolean;
  answeredAt?: string;
  failure?: string;
}

/**
 * Returns the days of the month that were asked for, in order. If a pull fails, the call rejects
 * and this list is lost.
 */
async function pull(from: number, to: number, options: Options = {}) {
  const pulled: number[] = [];
  await maybeSyncData({
    datasetType: 'glucose',
    fromDate: day(from),
    toDate: day(to),
    forceSync: options.forceSync,
    syncFunction: async (start, end) => {
      // However long the range, each call gets exactly one day, from its first to its last moment.
      expect([start, end]).toEqual([startOfDay(start), endOfDay(start)]);
      pulled.push(start.getDate());
      // Moves the clock while the pull is running, as if the answer had taken that long.
      if (options.answeredAt) atTime(options.answeredAt);
      if (options.failure) throw new Error(options.failure);
    },
  });
  return pulled;
}

beforeEach(async () => {
  atTime('2025-06-18T12:00');
  await database.write((writer) => writer.reset());
});

test('pulls each past day once, others at each call', async () => {
  await markDayAsSyncedForDataset('glucose', formatDate(day(15)));
  await markDayAsSyncedForDataset('steps', formatDate(day(14)));
  // Day 15 is skipped because of its mark. Day 14 is marked for steps alone, which does not count
  // for glucose.
  expect(await pull(14, 16)).toEqual([14, 16]);
  expect(await pull(17, 19)).toEqual([17, 18, 19]);
  // It is 18 June, so the pull before has marked just the 17th. Today and tomorrow can still
  // change and are pulled again.
  expect(await pull(17, 19)).toEqual([18, 19]);
  expect(await pull(17, 17, { forceSync: true })).toEqual([17]);
  expect(await syncedDays()).toEqual(['steps 14', 'glucose 14', 'glucose 15', 'glucose 16', 'glucose 17']);
});

test('past days that have changed are wanted until their pull has worked', async () => {
  await pull(14, 16);
  await expect(pull(15, 16, { forceSync: true, failure: 'offline' })).rejects.toThrow('offline');
  // The forced pull failed, yet both of its days have lost their marks and are wanted again. Day
  // 14 was not in its range and keeps its mark.
  expect(await pull(14, 16)).toEqual([15, 16]);
  expect(await pull(14, 16)).toEqual([]);
});

test('pulls a range that begins today only when forced', async () => {
  expect(await pull(18, 19)).toEqual([]);
  expect(await pull(18, 18, { forceSync: true })).toEqual([18]);
  expect(await syncedDays()).toEqual([]);
});

test('a day that ended during its pull is pulled again', async () => {
  atTime('2025-06-18T23:59:59');
  // The 18th is over when the answer comes but was still running when it was asked for, so
  // readings of its last moments may be lacking and it gets no mark.
  await pull(18, 18, { forceSync: true, answeredAt: '2025-06-19T00:00:01' });
  expect(await syncedDays()).toEqual([]);
});

test('who wants the same day at once shares its pull, and its failure, and a forced pull asks anew after it', async () => {
  const asked: string[] = [];
  // Settles the pull that was begun last: without an argument it succeeds, with an error it fails.
  let answer = (_error?: Error) => {};
  const pullAs = (name: string, from: number, forceSync?: boolean) =>
    maybeSyncData({
      datasetType: 'glucose',
      fromDate: day(from),
      toDate: day(16),
      forceSync,
      syncFunction: (start) => {
        asked.push(`${name} ${start.getDate()}`);
        return new Promise<void>((done, fail) => {
          answer = (error) => (error ? fail(error) : done());
        });
      },
    });
  const areAsked = async (count: number) => {
    while (asked.length < count) await new Promise(setImmediate);
  };

  const both = Promise.allSettled([pullAs('chart', 16), pullAs('card', 16)]);
  // Waits until the pull has really begun, as answer has no effect before that.
  await areAsked(1);
  answer(new Error('offline'));
  // One request was made, in the name of the chart, and its failure reaches both callers.
  expect(await both).toMatchObject([{ status: 'rejected' }, { status: 'rejected' }]);

  const again = Promise.all([pullAs('chart', 16), pullAs('card', 16)]);
  // The failed pull is not kept for later callers, so the same day is asked for a second time,
  // again once for both.
  await areAsked(2);
  const forced = pullAs('refresh', 16, true);
  // Gives the forced pull time to begin too early. It must wait, so the count stays at 2 until the
  // running pull is answered.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(asked).toHaveLength(2);
  answer();
  await areAsked(3);
  answer();
  await Promise.all([again, forced]);
  expect(asked).toEqual(['chart 16', 'chart 16', 'refresh 16']);
});

test.each([
  ['readings have reached the backend', () => pullDaysAnew('glucose', [day(16)])],
  ['the phone has come to another time zone', resetAllSyncControlFlags],
])('a day is pulled again when %s during its pull', async (_case, change) => {
  const pulled: string[] = [];
  let answer = () => {};
  const look = (name: string) =>
    maybeSyncData({
      datasetType: 'glucose',
      fromDate: day(16),
      toDate: day(16),
      syncFunction: () => {
        pulled.push(name);
        return new Promise<void>((done) => (answer = done));
      },
    });
  const isAsked = async (name: string) => {
    while (pulled.at(-1) !== name) await new Promise(setImmediate);
  };
  const before = look('before');
  await isAsked('before');
  await change();
  // Called while the first pull is still open. It must not share that one, whose answer may date
  // from before the change.
  const after = look('after');
  answer();
  await before;
  await isAsked('after');
  // The first pull has succeeded but leaves no mark, or the day would count as synced with
  // outdated data. The mark comes with the second pull.
  expect(await syncedDays()).toEqual([]);
  answer();
  await after;
  expect(await syncedDays()).toEqual(['glucose 16']);
});
