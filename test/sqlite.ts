import { Database } from 'node-sqlite3-wasm';

import type { Sqlite, Statement } from '../src/platform/sqlite';

/** Takes the place of the phone's SQLite in tests: each test file has a database of its own, in memory. */
export async function openSqlite(_name: string): Promise<Sqlite> {
  const connection = new Database();
  return {
    read: async <R>(...[sql, ...values]: Statement) => connection.all(sql, values) as R[],
    transact: async (statements) => {
      connection.exec('begin immediate');
      try {
        for (const [sql, ...values] of statements) connection.run(sql, values);
        connection.exec('commit');
      } catch (error) {
        if (connection.inTransaction) connection.exec('rollback');
        throw error;
      }
    },
    vacuum: async () => connection.exec('vacuum'),
  };
}
