import { openDatabaseAsync } from 'expo-sqlite';

import { claimFile } from './claimFile';

export type SqlValue = string | number | null;
export type Statement = readonly [sql: string, ...values: SqlValue[]];

/** All that the local database asks of SQLite. */
export interface Sqlite {
  read<R>(...statement: Statement): Promise<R[]>;
  /** Runs the statements in one transaction: all of them count, or none. */
  transact(statements: readonly Statement[]): Promise<void>;
  /** Writes the file anew. Until then it still holds what was deleted. */
  vacuum(): Promise<void>;
}

export async function openSqlite(name: string): Promise<Sqlite> {
  await claimFile(name);
  const connection = await openDatabaseAsync(name);
  // In KiB. The default of 2 MB is less than the logs take; in the browser each page read anew is slow.
  await connection.execAsync('pragma cache_size = -16000');

  // There is one connection, so a read between two statements of a transaction would see half of it.
  let last: Promise<unknown> = Promise.resolve();
  const inTurn = <R>(work: () => Promise<R>): Promise<R> => {
    const run = last.then(work);
    last = run.catch(() => undefined);
    return run;
  };

  return {
    read: <R>(...[sql, ...values]: Statement) => inTurn(() => connection.getAllAsync<R>(sql, values)),
    transact: (statements) =>
      inTurn(async () => {
        await connection.execAsync('begin immediate');
        try {
          // Statements without values go together: making the tables is one call, not fifty.
          if (statements.every(({ length }) => length === 1))
            await connection.execAsync(statements.map(([sql]) => sql).join(';'));
          else for (const [sql, ...values] of statements) await connection.runAsync(sql, values);
          await connection.execAsync('commit');
        } catch (error) {
          // After some errors, such as a full disk, SQLite has rolled back by itself and refuses this.
          await connection.execAsync('rollback').catch(() => undefined);
          throw error;
        }
      }),
    vacuum: () => inTurn(() => connection.execAsync('vacuum')),
  };
}
