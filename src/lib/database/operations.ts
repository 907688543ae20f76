import type { Statement } from '@/platform/sqlite';

import { columnOf, type Row, type Table } from './table';

export interface Operation {
  kind: 'insert' | 'update' | 'remove';
  table: Table;
  id: string;
  values: Readonly<Record<string, unknown>>;
}

/** Replaces a row with the same id. What is left out becomes a new id, the time of writing or an empty value. */
export function insert<T extends Table>(table: T, row: Partial<Row<T>>): Operation {
  const id = row.id ?? newId();
  return { kind: 'insert', table, id, values: { ...row, id } };
}

/** Writes only the given properties; one given as undefined is cleared. */
export function update<T extends Table>(
  table: T,
  { id }: { readonly id: string },
  changes: Partial<Row<T>>,
): Operation {
  return { kind: 'update', table, id, values: { updatedAt: undefined, ...changes } };
}

export function remove(table: Table, { id }: { readonly id: string }): Operation {
  return { kind: 'remove', table, id, values: {} };
}

const newId = () => Array.from({ length: 16 }, () => Math.floor(Math.random() * 36).toString(36)).join('');

interface Group {
  shape: string;
  first: Operation;
  properties: readonly string[];
  rows: Map<string, readonly unknown[]>;
}
const MAX_GROUP_SIZE = 5000;
const STAMPS: ReadonlySet<string> = new Set(['createdAt', 'updatedAt']);

/**
 * Neighbours that write the same columns become one statement over a JSON list: few calls, many rows. Rows
 * that bring no time stamps of their own get the given one.
 */
export function statementsFor(operations: readonly Operation[], now: number): Statement[] {
  const groups: Group[] = [];
  for (const operation of operations) {
    const { kind, table, id, values } = operation;
    const properties = kind === 'insert' ? [...table.properties.keys()] : Object.keys(values);
    const shape = [kind, table.name, ...properties].join();
    let group = groups.at(-1);
    if (group?.shape !== shape || group.rows.size === MAX_GROUP_SIZE) {
      group = { shape, first: operation, properties, rows: new Map() };
      groups.push(group);
    }
    const row = properties.map(
      (property) => values[property] ?? (STAMPS.has(property) ? now : emptyValue(table, property)),
    );
    // By id, as of two updates of one row in one statement SQLite would apply either.
    group.rows.set(id, [id, ...row]);
  }
  return groups.map(statementFor);
}

function emptyValue(table: Table, property: string): string | number | null {
  const type = table.columns[table.properties.get(property) ?? ''];
  if (!type || type.endsWith('?')) return null;
  return type === 'string' ? '' : 0;
}

function statementFor({ first: { kind, table }, properties, rows }: Group): Statement {
  const columns = properties.map((property) => columnOf(table, property));
  const values = columns.map((_, index) => `list.value ->> ${index + 1}`); // position 0 holds the id
  const pairs = columns.map((column, index) => `${column} = ${values[index]}`);
  const list = 'from json_each(?) list';
  const sql = {
    insert: `insert or replace into "${table.name}" (${columns.join()}) select ${values.join()} ${list}`,
    update: `update "${table.name}" set ${pairs.join()} ${list} where "${table.name}".id = list.value ->> 0`,
    remove: `delete from "${table.name}" where id in (select list.value ->> 0 ${list})`,
  };
  return [sql[kind], JSON.stringify([...rows.values()])];
}
