// Prints how fast the local database is, as ratios within this run. Node's driver answers far quicker than a
// browser's, where writes take 1.0 and 1.1 times as long as on the bare driver.
import { appSchema } from '@/data/dbConfig/appSchema';
import { database as appDatabase } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import { findZones } from '@/data/zones/findZones';
import { Database } from '@/lib/database/Database';
import { between } from '@/lib/database/match';
import { insert } from '@/lib/database/operations';
import { openSqlite, type Sqlite } from '@/platform/sqlite';

const DAY_MS = 86_400_000;
const LOGS_A_DAY = 100;
const ROUNDS = 100;

/**
 * Sorts the given array in place. For an even count it takes the upper of the two middle values,
 * index 50 of 100, and for none it gives NaN.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? NaN;
/**
 * Logs lie 864 seconds apart, so the index also sets the time: 150 is the middle of the second
 * day.
 */
const log = (index: number) =>
  insert(LogsSchema, {
    type: 'FOOD',
    title: `Log ${index}`,
    state: 'active',
    timestamp: (index * DAY_MS) / LOGS_A_DAY,
  });
const list = (length: number) => Array.from({ length }, (_, index) => index);

/** From the call of `write` to the new rows at the last observer, beside the same statements on the bare driver. */
async function measureWrite(observers: number): Promise<number> {
  const bare = await openSqlite(`measured${observers}`);
  let calls: (() => Promise<unknown>)[] = [];
  // Runs a call and keeps it, so that the same statements can be repeated later. The kept call
  // goes to `bare` directly and is not noted again.
  const noted = <R>(call: () => Promise<R>) => {
    calls.push(call);
    return call();
  };
  const driver: Sqlite = {
    read: (...statement) => noted(() => bare.read(...statement)),
    transact: (statements) => noted(() => bare.transact(statements)),
    vacuum: () => noted(() => bare.vacuum()),
  };
  const database = new Database(Promise.resolve(driver), appSchema, console.error);
  await database.write((writer) => writer.batch(list(12_000).map(log)));

  let missing = observers;
  let allHaveSeen = () => {};
  // Counts down one notice per observer; the last one resolves the promise that `wait` made.
  const seen = () => {
    if (--missing === 0) allHaveSeen();
  };
  const wait = () => new Promise<void>((resolve) => (allHaveSeen = resolve));
  const first = wait();
  for (const day of list(observers)) {
    // Ends a hundredth of a day later for each observer, so no two queries are the same, yet the
    // new logs, from 1.5 days on, fall into all of them.
    const logs = database.query(LogsSchema).where({ timestamp: between(DAY_MS, (day / 100 + 2) * DAY_MS) });
    logs.where({ state: 'active' }).sortBy('timestamp').observe().subscribe(seen);
  }
  await first;

  const ratios = [];
  for (const round of list(ROUNDS)) {
    missing = observers;
    calls = [];
    // Must come before the write, or a fast observer could report while the old promise is still
    // the one to be resolved.
    const observed = wait();
    const start = performance.now();
    await database.write((writer) => writer.batch([log(1.5 * LOGS_A_DAY + round / ROUNDS)]));
    await observed;
    const middle = performance.now();
    // Repeats the noted statements one after another as the yardstick: 15 ms through the database
    // against 10 ms here gives 1.5.
    for (const call of calls) await call();
    ratios.push((middle - start) / (performance.now() - middle));
  }
  return median(ratios);
}

async function measureSearch(zones: number): Promise<number> {
  await appDatabase.write(async (writer) => {
    await writer.reset();
    await writer.batch(list(4 * zones).map(log));
    // A zone spans the time of four logs and ends at nine tenths of it. Its logs lie at 0, 0.25,
    // 0.5 and 0.75, so they are all inside, and zones never overlap.
    const length = (4 * DAY_MS) / LOGS_A_DAY;
    const zone = (index: number) => ({
      pubId: `${index}`,
      rangeStart: index * length,
      rangeEnd: (index + 0.9) * length,
    });
    await writer.batch(
      list(zones).map((index) => insert(ZonesSchema, { ...zone(index), score: 50, state: 'active' })),
    );
  });
  const filter = {
    types: ['FOOD'],
    sortOrder: 'SCORE_ASC',
    scoreGreaterThan: 0,
    scoreLessThan: 100,
  } as const;
  const times = [];
  // A new offset makes each search differ from the one before.
  for (const offset of list(15)) {
    const start = performance.now();
    await findZones(filter, { limit: 20, offset });
    times.push(performance.now() - start);
  }
  return median(times);
}

const show = (what: string, ratio: number, most: number) =>
  console.log(`${ratio.toFixed(1).padStart(6)} times, at most ${most}: ${what}`);
async function measure() {
  show('write until the observer has the rows, beside the bare driver', await measureWrite(1), 1.5);
  show('the same with 30 observers', await measureWrite(30), 1.5);
  // Ten times the data may take at most 15 times as long, which leaves room for slightly more than
  // linear growth.
  const [large, small] = [await measureSearch(3000), await measureSearch(300)];
  show('search of 3,000 zones with 12,000 logs, beside a tenth of both', large / small, 15);
}
measure().then(() => process.exit(), console.error);
