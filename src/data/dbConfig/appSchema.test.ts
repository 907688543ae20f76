/*
 * Checks that databases of several earlier versions reach the current schema. Each test builds an
 * old database from the migrations up to its version, adds rows, and then opens it through
 * `Database`, which has to run the remaining steps. The tests then compare the tables, columns and
 * rows with what should be left.
 */
import { Database } from '@/lib/database/Database';
import { openSqlite } from '@/platform/sqlite';

import { appSchema, schemas } from './appSchema';
import { LogsSchema } from './LogsSchema';

const upTo = (version: number) =>
  appSchema.migrations.filter(({ toVersion }) => toVersion <= version).flatMap(({ steps }) => steps);

/** Opens a database that an earlier version of the app left behind. */
async function open(version: number, ...rows: string[]) {
  const sqlite = await openSqlite('stored');
  // The version is written along with the old tables, since it marks which migrations have already
  // been applied.
  const statements = [...upTo(version), ...rows, `pragma user_version = ${version}`];
  await sqlite.transact(statements.map((sql) => [sql]));
  const failures: unknown[] = [];
  const database = new Database(Promise.resolve(sqlite), appSchema, (error) => failures.push(error));
  const tables = await database.read<{ name: string }>("select name from sqlite_master where type = 'table'");
  expect(failures).toEqual([]);
  // Written out as a number, so a raised schema version has to be entered here too, and in the
  // first test.
  expect(await database.read('pragma user_version')).toEqual([{ user_version: 33 }]);
  return { database, tables: tables.map(({ name }) => name).sort() };
}
const TABLES = schemas.map(({ name }) => name).sort();

test('a new database has the sixteen tables, before and after it is emptied', async () => {
  // No migration leads to version 0, so this database starts without tables.
  const { database, tables } = await open(0);
  expect(tables).toEqual(TABLES);
  expect(tables).toHaveLength(16);
  await database.write((writer) => writer.reset());
  expect(await database.read("select name from sqlite_master where type = 'table'")).toHaveLength(16);
  expect(await database.read('pragma user_version')).toEqual([{ user_version: 33 }]);
});

test('one of the first version gets every table and column', async () => {
  const { database, tables } = await open(1);
  // The first migration leads to version 2, so all of them run here. Three tables that they create
  // are no longer in the schema but stay behind.
  expect(tables).toEqual([...TABLES, 'insight_follow_ups', 'log_tags', 'tags'].sort());
  for (const { name, columns } of schemas) {
    const stored = await database.read<{ name: string }>(`select name from pragma_table_info('${name}')`);
    // The first migration gave this table a `dbId` column, which the schema no longer has.
    const extra = name === 'glucose' ? ['dbId'] : [];
    expect(stored.map((column) => column.name).sort()).toEqual(
      ['id', ...Object.keys(columns), ...extra].sort(),
    );
  }
});

test('an update fetches the insights anew and leaves the rest alone', async () => {
  const flags = ['insights_fetched_from', 'insights_fetched_to', 'logs_fetched_to'];
  const { database } = await open(
    30,
    "insert into insights (id) values ('1')",
    ...flags.map((flag) => `insert into sync_control (id, key) values ('${flag}', '${flag}')`),
  );
  // Both the insights and their two fetch flags must go; a flag left behind would claim a range
  // that is no longer stored.
  expect(await database.read('select id from insights')).toEqual([]);
  expect(await database.read('select id from sync_control')).toEqual([{ id: 'logs_fetched_to' }]);
});

test('a log that was not sent yet survives the update', async () => {
  // The steps after version 10 empty the sent logs. Only a pending flag of 1 protects a row: 0 and
  // null both count as sent.
  const { database } = await open(
    10,
    "insert into logs (id, pub_id, is_pending_for_sync) values ('sent', 'a', 0), ('old', 'b', null), ('unsent', 'temp-1', 1)",
  );
  expect(await database.query(LogsSchema).fetch()).toMatchObject([
    { id: 'unsent', pubId: 'temp-1', machineState: 'COMPLETE', isPendingForSync: true },
  ]);
});
