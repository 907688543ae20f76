/*
 * Runs the database layer against SQLite, from set-up and queries to writes and observed reads.
 * The tests share one `database`, emptied before each of them through the same queue their own
 * writes use, so no rows carry over. The two set-up tests at the end open databases of their own,
 * because they need a stored version below the schema's.
 */
import { openSqlite } from '@/platform/sqlite';

import { Database, DatabaseWasResetError } from './Database';
import { above, asPattern, between, like, not, notLike, oneOf } from './match';
import { addColumns, createTable } from './migrations';
import { insert, remove, update } from './operations';
import { type Row, table } from './table';

const meals = table('meals', { eaten_at: 'number', kind: 'string', note: 'string?', is_shared: 'boolean?' }, [
  ['eaten_at'],
]);
/**
 * A database at version 0 is created straight from `tables`, without these steps. They matter to
 * the tests that store version 2 first.
 */
const migrations = [
  {
    toVersion: 2,
    steps: [createTable('meals', ['eaten_at', 'created_at', 'updated_at'])],
  },
  { toVersion: 3, steps: addColumns('meals', ['kind', 'note', 'is_shared']) },
];
const schema = { version: 3, tables: [meals], migrations };
/**
 * The id doubles as the time, so meal('2') has eatenAt 2 and ids must be numeric text.
 */
const meal = (id: string, row: Partial<Row<typeof meals>> = {}) =>
  insert(meals, { id, eatenAt: Number(id), ...row });
/**
 * A write resolves once the repeated reads have started, not once they have emitted, so the
 * observing test waits a little.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 10));

const fail = (error: unknown) => {
  throw error;
};
const database = new Database(openSqlite('meals'), schema, fail);
const ids = async () => (await database.query(meals).fetch()).map((row) => row.id);

beforeEach(() => database.write((writer) => writer.reset()));

test('finds, sorts and counts rows', async () => {
  await database.write((writer) =>
    writer.batch([
      meal('1', { kind: 'lunch', note: '50% rye', isShared: true }),
      meal('2', { kind: 'lunch', isShared: false }),
      meal('3', { kind: 'dinner', note: 'Rice' }),
    ]),
  );
  const all = database.query(meals);
  // Some cases rest on null: notLike('R%') drops 'Rice' but also row 2, whose null note gives
  // null, whereas not(true) keeps row 3, whose isShared is null. The pattern from '0% r' is
  // '0__r', which still finds '50% rye'. Sorting by kind, then by falling time, gives 3, 2, 1;
  // skipping one leaves 2, 1.
  const cases = [
    [all.where({ eatenAt: between(1, 2) }).sortBy('eatenAt', 'desc'), ['2', '1']],
    [all.where({ eatenAt: above(1), kind: 'lunch' }), ['2']],
    [all.where({ kind: oneOf(['dinner', "d'or"]) }), ['3']],
    [all.where({ kind: oneOf<string>([]) }), []],
    [all.whereAny(), []],
    [all.where({ note: null }), ['2']],
    [all.where({ note: not(null) }).where({ isShared: not(true) }), ['3']],
    [all.whereAny({ note: like('%RYE') }, { kind: 'dinner' }), ['1', '3']],
    [all.where({ note: like(`%${asPattern('0% r')}%`) }), ['1']],
    [all.where({ note: notLike('R%') }), ['1']],
    [all.sortBy('kind').sortBy('eatenAt', 'desc').take(2, 1), ['2', '1']],
  ] as const;
  for (const [query, expected] of cases) {
    expect((await query.fetch()).map((row) => row.id)).toEqual(expected);
    // The count wraps the same selection, limit included, so the last case counts 2 and not 3.
    expect(await query.count()).toBe(expected.length);
  }
  expect(await all.where({ id: '2' }).fetch()).toMatchObject([
    { note: null, isShared: false, kind: 'lunch' },
  ]);
  const missing: string | undefined = undefined;
  await expect(all.where({ id: missing }).fetch()).rejects.toThrow('No value to match meals.id with');
});

test('applies a batch in order and whole, or not at all', async () => {
  // The last two updates write the same columns and share one statement, where the later entry for
  // id '1' replaces the earlier. The first update lacks `kind`, so it stays a statement of its
  // own.
  await database.write((writer) =>
    writer.batch([
      meal('1', { note: 'a' }),
      meal('2'),
      update(meals, { id: '1' }, { note: 'b' }),
      update(meals, { id: '1' }, { note: undefined, kind: 'lunch' }),
      update(meals, { id: '1' }, { note: 'c', kind: 'dinner' }),
      remove(meals, { id: '2' }),
      meal('3'),
    ]),
  );
  expect(await database.query(meals).fetch()).toMatchObject([
    { id: '1', note: 'c', kind: 'dinner' },
    { id: '3' },
  ]);

  // The delete succeeds before the insert fails, so rows 1 and 3 survive only if the whole
  // transaction is undone.
  const failing = database.write((writer) =>
    writer.execute([meals], ['delete from meals'], ['insert into meals (id) values (null)']),
  );
  await expect(failing).rejects.toThrow('NOT NULL');
  expect(await ids()).toEqual(['1', '3']);
});

test('runs write blocks one after another', async () => {
  // Counting inside the block is the point: overlapping blocks could all count 0 and write id '1'
  // three times, leaving one row.
  const addNext = () =>
    database.write(async (writer) => writer.batch([meal(String(1 + (await database.query(meals).count())))]));
  await Promise.all([addNext(), addNext(), addNext()]);
  expect(await ids()).toEqual(['1', '2', '3']);
});

test('drops a block that was asked for before the database was emptied', async () => {
  // Copies the number now. The first write runs before the reset and is stored, then emptied; the
  // second has its turn after it, when `resets` is one higher.
  const { resets } = database;
  const write = () => database.write((writer) => writer.batch([meal('1')]), resets);
  const before = write();
  const emptied = database.write((writer) => writer.reset());
  await expect(write()).rejects.toThrow(DatabaseWasResetError);
  await Promise.all([before, emptied]);
  expect(await ids()).toEqual([]);
});

test('gives each change of a row another time, also within one millisecond', async () => {
  // With the clock standing still, differing stamps can come only from the database's own rising
  // clock.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  await database.write((writer) => writer.batch([meal('1')]));
  const stamps = new Set<number>();
  for (const note of ['a', 'b', 'c']) {
    await database.write((writer) => writer.batch([update(meals, { id: '1' }, { note })]));
    for (const row of await database.query(meals).fetch()) stamps.add(row.updatedAt).add(row.createdAt);
  }
  // One createdAt that stays the same, and three values of updatedAt.
  expect(stamps.size).toBe(4);
  clock.mockRestore();
  // A stamp given by the caller wins over the time of writing.
  await database.write((writer) => writer.batch([update(meals, { id: '1' }, { updatedAt: 5 })]));
  expect(await database.query(meals).fetch()).toMatchObject([{ updatedAt: 5 }]);
});

test('an observed query follows every kind of write and stays quiet without a change', async () => {
  const seen: Row<typeof meals>[][] = [];
  const lunches = database.query(meals).where({ kind: 'lunch' }).sortBy('eatenAt');
  const subscription = lunches.observe().subscribe((rows) => seen.push(rows));
  // Gives the ids of each emission that the write caused: [] means no emission, [''] means one
  // with an empty list.
  const after = async (...work: Parameters<typeof database.write>) => {
    const before = seen.length;
    await database.write(...work);
    await settled();
    return seen.slice(before).map((rows) => rows.map((row) => row.id).join());
  };
  await settled();
  expect(seen).toEqual([[]]);
  expect(
    await after((writer) => writer.batch([meal('1', { kind: 'lunch' }), meal('2', { kind: 'lunch' })])),
  ).toEqual(['1,2']);
  // The table changed, so the read is repeated, but its rows equal the last ones and nothing is
  // emitted.
  expect(await after((writer) => writer.batch([meal('3', { kind: 'dinner' })]))).toEqual([]);
  expect(await after((writer) => writer.batch([update(meals, { id: '2' }, { note: 'late' })]))).toEqual([
    '1,2',
  ]);
  expect(seen.at(-1)?.[0]).toBe(seen.at(-2)?.[0]); // an unchanged row stays the same object
  expect(await after((writer) => writer.execute([meals], ['delete from meals where id = ?', '1']))).toEqual([
    '2',
  ]);
  expect(await after((writer) => writer.reset())).toEqual(['']);
  expect(await after((writer) => writer.batch([meal('4', { kind: 'lunch' })]))).toEqual(['4']);
  subscription.unsubscribe();
  expect(await after((writer) => writer.reset())).toEqual([]);
});

test('brings an old database to the newest version and keeps its rows', async () => {
  const sqlite = await openSqlite('old');
  // Builds the table as of version 2, whose columns are id, eaten_at, created_at and updated_at.
  // Without the stored version, set-up would see 0 and drop the table instead of upgrading it.
  await sqlite.transact([
    ...migrations[0]!.steps.map((sql) => [sql] as const),
    ["insert into meals values ('1', 5, 6, 7)"],
    ['pragma user_version = 2'],
  ]);
  const upgraded = new Database(Promise.resolve(sqlite), schema, fail);
  expect(await upgraded.query(meals).fetch()).toEqual([
    { id: '1', eatenAt: 5, kind: null, note: null, isShared: null, createdAt: 6, updatedAt: 7 },
  ]);
  // No migration makes this index; set-up adds it from the table's definition.
  expect(await upgraded.read("select name from sqlite_master where name = 'meals_eaten_at'")).toHaveLength(1);
});

test('after a failed set-up every call fails with its error', async () => {
  const sqlite = await openSqlite('broken');
  // Claims version 2 without its table, so the first "alter table" of version 3 fails.
  await sqlite.transact([['pragma user_version = 2']]);
  const onSetUpError = jest.fn();
  const broken = new Database(Promise.resolve(sqlite), schema, onSetUpError);
  const observed = new Promise((_, reject) => broken.query(meals).observe().subscribe({ error: reject }));
  await expect(observed).rejects.toThrow('no such table: meals');
  await expect(broken.query(meals).fetch()).rejects.toThrow('no such table: meals');
  await expect(broken.write((writer) => writer.reset())).rejects.toThrow('no such table: meals');
  expect(onSetUpError).toHaveBeenCalledTimes(1);
  // The version is set in the same transaction as the failing steps, so it stays at 2.
  expect(await sqlite.read('pragma user_version')).toEqual([{ user_version: 2 }]);
});
