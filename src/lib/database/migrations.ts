import type { Sqlite, Statement } from '@/platform/sqlite';

import type { Table } from './table';

/** SQL statements that bring a stored database from the version before to this one. */
export interface Migration {
  toVersion: number;
  steps: readonly string[];
}

export interface Schema {
  version: number;
  tables: readonly Table[];
  migrations: readonly Migration[];
}

const quoted = (names: readonly string[]) => names.map((name) => `"${name}"`).join();

/** In a migration, name the columns of that time: today's table may have more. */
export const createTable = (name: string, columns: readonly string[]) =>
  `create table "${name}" ("id" primary key not null, ${quoted(columns)})`;

export const addColumns = (name: string, columns: readonly string[]) =>
  columns.map((column) => `alter table "${name}" add "${column}"`);

/** Brings whatever is stored to the schema's version, or leaves it as it was. */
export async function setUp(sqlite: Sqlite, schema: Schema): Promise<void> {
  const [stored] = await sqlite.read<{ user_version: number }>('pragma user_version');
  const version = stored?.user_version ?? 0;
  if (version === 0 || version > schema.version) return recreate(sqlite, schema);
  const due = schema.migrations.filter(({ toVersion }) => toVersion > version);
  const steps = due.flatMap((migration) => migration.steps);
  if (version < schema.version) await upgrade(sqlite, schema, steps);
  await createMissingIndexes(sqlite, schema);
}

async function recreate(sqlite: Sqlite, schema: Schema): Promise<void> {
  const drops = (await namesOf(sqlite, 'table')).map((name) => `drop table "${name}"`);
  const creates = schema.tables.map(({ name, columns }) => createTable(name, Object.keys(columns)));
  await upgrade(sqlite, schema, [...drops, ...creates]);
  await createMissingIndexes(sqlite, schema);
}

/** Leaves the tables, but nothing in the file of what they held, save what `kept` puts back. */
export async function empty(sqlite: Sqlite, kept: readonly Statement[]): Promise<void> {
  const deletions = (await namesOf(sqlite, 'table')).map((name): Statement => [`delete from "${name}"`]);
  await sqlite.transact([...deletions, ...kept]);
  await sqlite.vacuum();
}

const upgrade = (sqlite: Sqlite, { version }: Schema, steps: readonly string[]) =>
  sqlite.transact([...steps, `pragma user_version = ${version}`].map((sql) => [sql]));

/** Indexes hold no data of their own, so they follow the tables of today and need no migration. */
async function createMissingIndexes(sqlite: Sqlite, { tables }: Schema): Promise<void> {
  const existing = await namesOf(sqlite, 'index');
  const wanted = tables.flatMap(({ name, indexes }) =>
    indexes.map((columns) => ({ name: [name, ...columns].join('_'), on: `"${name}" (${quoted(columns)})` })),
  );
  const missing = wanted.filter(({ name }) => !existing.includes(name));
  if (missing.length)
    await sqlite.transact(missing.map(({ name, on }) => [`create index "${name}" on ${on}`]));
}

async function namesOf(sqlite: Sqlite, type: 'table' | 'index'): Promise<string[]> {
  const sql = "select name from sqlite_master where type = ? and name not like 'sqlite_%'";
  return (await sqlite.read<{ name: string }>(sql, type)).map(({ name }) => name);
}
