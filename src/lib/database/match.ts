import type { SqlValue } from '@/platform/sqlite';

import { columnOf, type Table } from './table';

type Value = SqlValue | boolean;

/** A test of one column, made by the functions below. */
class ColumnTest<V> {
  readonly tests?: V; // never set: it keeps a test of numbers away from a column of texts
  constructor(
    readonly sql: (column: string) => string,
    readonly values: readonly SqlValue[],
  ) {}
}

/** What a row must be like: `{ state: 'active', timestamp: between(from, to) }`. */
export type Match<R> = { readonly [P in keyof R]?: R[P] | ColumnTest<R[P]> };

const compare =
  (operator: string) =>
  <V extends Value>(value: V) =>
    new ColumnTest<V>(
      (column) => `${column} ${operator} ?`,
      [typeof value === 'boolean' ? Number(value) : value],
    );

const is = compare('is'); // unlike "=", it also finds null
export const not = compare('is not');
export const above = compare('>');
export const atLeast = compare('>=');
export const below = compare('<');
export const atMost = compare('<=');
export const like = compare('like');
export const notLike = compare('not like');

/** Both ends belong to the range. */
export const between = <V extends number | string>(from: V, to: V) =>
  new ColumnTest<V>((column) => `${column} between ? and ?`, [from, to]);

export const oneOf = <V extends Value>(values: readonly V[]) =>
  new ColumnTest<V>((column) => `${column} in (select value from json_each(?))`, [JSON.stringify(values)]);

/** Text that a member typed, for a pattern: all but ASCII letters and digits match any one character. */
export const asPattern = (text: string) => text.replace(/[^a-zA-Z0-9]/g, '_');

interface Condition {
  sql: string;
  values: readonly SqlValue[];
}

const join = (word: 'and' | 'or', conditions: readonly Condition[]): Condition => ({
  sql: `(${conditions.map(({ sql }) => sql).join(` ${word} `) || (word === 'and' ? 'true' : 'false')})`,
  values: conditions.flatMap(({ values }) => values),
});

/** Of each list, at least one match must hold. */
export function conditionFrom(table: Table, lists: readonly (readonly object[])[]): Condition {
  const test = ([property, wanted]: [string, unknown]): Condition => {
    // An id that is missing by mistake must not select every row.
    if (wanted === undefined) throw new Error(`No value to match ${table.name}.${property} with`);
    const { sql, values } = wanted instanceof ColumnTest ? wanted : is(wanted as Value);
    return { sql: sql(columnOf(table, property)), values };
  };
  const every = (match: object) => join('and', Object.entries(match).map(test));
  const anyOf = lists.map((matches) => join('or', matches.map(every)));
  return join('and', anyOf);
}
