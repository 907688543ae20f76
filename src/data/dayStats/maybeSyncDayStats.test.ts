import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';

import { database } from '@/data/dbConfig/database';
import { DayStatsSchema } from '@/data/dbConfig/DayStatsSchema';
import { setSyncControlFlag } from '@/data/syncControl/setSyncControlFlag';
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { update } from '@/lib/database/operations';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { getDayStatsInRange } from './dayStatsQueries';
import {
  makeDayStatsChangesInLocalDatabase,
  maybeSyncDayStats,
  maybeSyncMoreDayStatsInThePast,
} from './maybeSyncDayStats';
import { databaseDayStatToUiDayStat } from './UiDayStat';

const now = () => new Date('2025-06-18T12:00').getTime();
const standIn = withStandIn({ now });
const day = (key: string) => parseDate(key);
const storedDays = async () => (await getDayStatsInRange(0, now())).map(({ id }) => id);

/** The ranges that were asked for by the work. */
async function askedBy(work: () => Promise<unknown>) {
  const before = standIn().requests.length;
  await work();
  return standIn()
    .requests.slice(before)
    .filter(({ name }) => name === 'PaginatedDayStatsInRange')
    .map(({ variables }) => Object.values(variables as object).join(' '));
}

beforeEach(async () => {
  atTime(now());
  await signInWithPassword('ann@example.com', 'sample-password');
  // Emptied after the sign-in, so that each test begins without stored days and without a noted
  // start.
  await database.write((writer) => writer.reset());
});

test('asks for a month at a time, and for nothing when the stored days reach back far enough', async () => {
  const start = day('2025-04-15');
  // The 65 days from 15 April to 18 June make pieces of 31, 31 and 3 days. Each piece starts on
  // the day after the last one ended, so no day is requested twice.
  expect(await askedBy(() => maybeSyncDayStats(start, addDays(start, 64)))).toEqual([
    '2025-04-15 2025-05-15',
    '2025-05-16 2025-06-15',
    '2025-06-16 2025-06-18',
  ]);
  expect((await storedDays()).length).toBe(65);
  // The noted start is now 15 April, which lies before 1 May, so nothing is requested. The forced
  // pull below skips that check.
  expect(await askedBy(() => maybeSyncDayStats(day('2025-05-01'), day('2025-06-18')))).toEqual([]);
  expect(await askedBy(() => maybeSyncDayStats(day('2025-06-16'), day('2025-06-18'), true))).toEqual([
    '2025-06-16 2025-06-18',
  ]);
});

test('goes back from the earliest stored day until the start of the member', async () => {
  // Without a noted start there is nothing to go back from.
  expect(await askedBy(maybeSyncMoreDayStatsInThePast)).toEqual([]);
  await maybeSyncDayStats(day('2025-06-10'), day('2025-06-18'));
  // Sixty days before 10 June is 11 April. The second piece would run to 11 June but is capped at
  // the noted start.
  expect(await askedBy(maybeSyncMoreDayStatsInThePast)).toEqual([
    '2025-04-11 2025-05-11',
    '2025-05-12 2025-06-10',
  ]);
  // The stored days now begin on 11 April, before the member's start set here, so going back ends.
  await setSyncControlFlag(SyncControlFlags.USER_STARTED_AT, day('2025-06-11').getTime());
  expect(await askedBy(maybeSyncMoreDayStatsInThePast)).toEqual([]);
});

test('a day that the backend no longer has goes, one without news is not written', async () => {
  await maybeSyncDayStats(day('2025-06-10'), day('2025-06-12'));
  const [first, second] = await getDayStatsInRange(0, now());
  // The answer covers 11 and 12 June but holds only the 11th, so the 12th is deleted. The 10th
  // lies outside the range and stays. `clientDate` has to be the date string again, as in an
  // answer, since the stored row has milliseconds there.
  await makeDayStatsChangesInLocalDatabase(
    { paginatedDayStatsInRange: [{ ...second!, clientDate: second!.id }] },
    day('2025-06-11'),
    day('2025-06-12'),
    database.resets,
  );
  expect(await getDayStatsInRange(0, now())).toEqual([first, second]);
});

test('keeps a whole score, as members read it', async () => {
  const [from, to] = [day('2025-06-10'), day('2025-06-10')];
  await maybeSyncDayStats(from, to);
  const [stored] = await getDayStatsInRange(0, now());
  // Rounded when it is stored: 78.6 becomes 79.
  const answer = { paginatedDayStatsInRange: [{ ...stored!, clientDate: stored!.id, dayScore: 78.6 }] };
  await makeDayStatsChangesInLocalDatabase(answer, from, to, database.resets);
  expect(await getDayStatsInRange(0, now())).toMatchObject([{ dayScore: 79 }]);
});

test('finds a day also when it was stored in another time zone', async () => {
  const midnight = day('2025-06-10');
  await maybeSyncDayStats(midnight, midnight);
  const [stored] = await getDayStatsInRange(0, now());
  // Thirteen hours either way put the stored `clientDate` on another calendar day here. The query
  // goes by the id and the conversion takes midnight from `clientDateStr`, so neither is misled.
  for (const hours of [-13, 13]) {
    const elsewhere = { clientDate: addHours(midnight, hours).getTime() };
    await database.write((writer) => writer.batch([update(DayStatsSchema, stored!, elsewhere)]));
    const [found] = await getDayStatsInRange(midnight.getTime(), midnight.getTime());
    expect(databaseDayStatToUiDayStat(found!)).toHaveProperty('clientDate', midnight.getTime());
  }
});

test('days that were pulled by themselves, or before the line was cut, leave none out between them and today', async () => {
  const start = day('2025-04-01');
  // The start is noted only after the last piece, so a pull that breaks off moves nothing, even if
  // some of its days were stored.
  const fail = async () => {
    standIn().fail({ on: 'PaginatedDayStatsInRange', delayMs: 1 });
    standIn().fail({ on: 'PaginatedDayStatsInRange', status: 502 });
    await expect(maybeSyncDayStats(start, day('2025-06-18'))).rejects.toThrow('502');
  };
  await fail();
  // The failed pull left no start behind, so these 18 days are requested, in one piece.
  expect(await askedBy(() => maybeSyncDayStats(day('2025-06-01'), day('2025-06-18')))).toHaveLength(1);
  // Ends long before the noted 1 June, so it leaves a gap and must not move the start back to 25
  // March.
  await maybeSyncDayStats(day('2025-03-25'), day('2025-03-27'), true);
  await fail();
  // The start is still 1 June, so these 40 days need two pieces. Afterwards it is 10 May, which
  // covers the pull from 20 May below.
  expect(await askedBy(() => maybeSyncDayStats(day('2025-05-10'), day('2025-06-18')))).toHaveLength(2);
  expect(await askedBy(() => maybeSyncDayStats(day('2025-05-20'), day('2025-06-18')))).toEqual([]);
  // Goes back sixty days from 10 May, straight across the days pulled by themselves in March.
  expect(await askedBy(maybeSyncMoreDayStatsInThePast)).toEqual([
    '2025-03-11 2025-04-10',
    '2025-04-11 2025-05-10',
  ]);
});
