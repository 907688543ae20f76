import type { Observable } from 'rxjs';

import { risingClock } from '@/lib/risingClock';
import type { Sqlite, Statement } from '@/platform/sqlite';

import { LiveReads } from './LiveReads';
import { empty, type Schema, setUp } from './migrations';
import { type Operation, statementsFor } from './operations';
import { Query, type Reader } from './Query';
import { readBooleans, type Row, type Table } from './table';

export interface Writer {
  /** Applies all operations in one transaction. */
  batch(operations: readonly Operation[]): Promise<void>;
  /** Runs SQL in one transaction. Queries on the tables named here are observed anew. */
  execute(changed: readonly Table[], ...statements: readonly Statement[]): Promise<void>;
  /** Empties the database of all but the given rows, which its tables take back at once. */
  reset(kept?: readonly Operation[]): Promise<void>;
}

/** Refuses what was asked for before the database was emptied: it may belong to the member before. */
export class DatabaseWasResetError extends Error {
  constructor() {
    super('The database was emptied meanwhile');
  }
}

export class Database implements Reader {
  /** Set up, or failed: then every later call fails with the same error. */
  private readonly sqlite: Promise<Sqlite>;
  private readonly live = new LiveReads();
  /** The stamps of two writes always differ, so "updated_at" tells every change of a row. */
  private readonly nextStamp = risingClock();
  private resetCount = 0;
  private lastWrite: Promise<unknown> = Promise.resolve();

  constructor(
    opened: Promise<Sqlite>,
    private readonly schema: Schema,
    onSetUpError: (error: unknown) => void,
  ) {
    this.sqlite = opened.then(async (sqlite) => {
      await setUp(sqlite, schema);
      return sqlite;
    });
    this.sqlite.catch(onSetUpError);
  }

  /** How often the database was emptied. */
  get resets(): number {
    return this.resetCount;
  }

  query<T extends Table>(table: T): Query<T> {
    return new Query(this, table);
  }

  /** Plain SQL. Values go where the question marks stand, never into the text. */
  async read<R>(...statement: Statement): Promise<R[]> {
    return (await this.sqlite).read<R>(...statement);
  }

  /** Plain SQL that selects the table's `selection`, and gives its rows. */
  async rows<T extends Table>(table: T, ...statement: Statement): Promise<Row<T>[]> {
    const rows = await this.read<Row<T>>(...statement);
    readBooleans(table, rows);
    return rows;
  }

  /** Repeats a read after each write that changed one of the tables; emits when its rows differ. */
  observe<T extends Table>(tables: readonly Table[], read: () => Promise<Row<T>[]>): Observable<Row<T>[]> {
    return this.live.observe(tables, read);
  }

  /** Waits until what was written is with those who observe it. */
  settled(): Promise<void> {
    return this.live.settled();
  }

  /**
   * Runs one block after another, in the order of the calls, so what a block reads still holds when it
   * writes. A block must not wait for another one: it would wait for itself.
   *
   * A block that writes what a request has brought takes the value that `resets` had before the request. If
   * the database has been emptied since, the block does not run and a DatabaseWasResetError is thrown.
   */
  write<R>(work: (writer: Writer) => Promise<R>, resetsBefore?: number): Promise<R> {
    const run = this.lastWrite.then(() => {
      this.requireNoResetSince(resetsBefore);
      return this.runBlock(work);
    });
    this.lastWrite = run.catch(() => undefined);
    return run;
  }

  /** For work of several steps, which must end once the database has been emptied. */
  requireNoResetSince(resetsBefore = this.resets): void {
    if (resetsBefore !== this.resets) throw new DatabaseWasResetError();
  }

  private async runBlock<R>(work: (writer: Writer) => Promise<R>): Promise<R> {
    const sqlite = await this.sqlite;
    const changed = new Set<Table>();
    const execute: Writer['execute'] = async (tables, ...statements) => {
      if (!statements.length) return;
      await sqlite.transact(statements);
      tables.forEach((table) => changed.add(table));
    };
    try {
      return await work({
        execute,
        batch: (operations) => {
          const tables = operations.map((operation) => operation.table);
          return execute(tables, ...statementsFor(operations, this.nextStamp()));
        },
        reset: async (kept = []) => {
          this.schema.tables.forEach((table) => changed.add(table));
          await empty(sqlite, statementsFor(kept, this.nextStamp())).finally(() => this.resetCount++);
        },
      });
    } finally {
      this.live.changed(changed); // also after a failure: earlier batches of the block have been stored
    }
  }
}
