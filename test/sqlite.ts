import { Database, type Statement as Prepared } from 'node-sqlite3-wasm';

import type { Sqlite, Statement } from '../src/platform/sqlite';

/** Takes the place of the phone's SQLite in tests: each test file has a database of its own, in memory. */
export async function openSqlite(_name: string): Promise<Sqlite> {
  const connection = new Database();
  /** To read a statement takes longer than to run it. */
  const prepared = new Map<string, Prepared>();
  const prepare = (sql: string) => {
    const statement = prepared.get(sql) ?? connection.prepare(sql);
    prepared.set(sql, statement);
    return statement;
  };
  return {
    read: async <R>(...[sql, ...values]: Statement) => prepare(sql).all(values) as R[],
    transact: async (statements) => {
      connection.exec('begin immediate');
      try {
        for (const [sql, ...values] of statements) prepare(sql).run(values);
        connection.exec('commit');
      } catch (error) {
        if (connection.inTransaction) connection.exec('rollback');
        throw error;
      }
    },
    vacuum: async () => connection.exec('vacuum'),
  };
}
