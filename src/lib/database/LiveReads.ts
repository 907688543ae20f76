import { Observable } from 'rxjs';

import type { Row, Table } from './table';

/** New changes must not keep anybody waiting for ever. */
const MOST_STEPS = 4;

/** Reads that are repeated after each change of the tables they depend on. */
export class LiveReads {
  private readonly reads = new Set<{ tables: readonly Table[]; repeat(): void }>();
  private readonly running = new Set<Promise<void>>();

  changed(tables: ReadonlySet<Table>): void {
    for (const read of this.reads) if (read.tables.some((table) => tables.has(table))) read.repeat();
  }

  /** Waits until all rows are with those who follow them, also where one read leads to the next. */
  async settled(): Promise<void> {
    for (let step = 0; step < MOST_STEPS && this.running.size; step++) await Promise.all(this.running);
  }

  /** Emits the rows at once, and later only when they differ from the last ones. */
  observe<T extends Table>(tables: readonly Table[], read: () => Promise<Row<T>[]>): Observable<Row<T>[]> {
    return new Observable((subscriber) => {
      let last: Row<T>[] | undefined;
      let isReading = false;
      let isStale = false;
      const follow = async () => {
        isStale = true;
        if (isReading) return; // the running read starts over, so many quick changes cost few reads
        isReading = true;
        try {
          while (isStale && !subscriber.closed) {
            isStale = false;
            const rows = keepEqual(last, await read());
            if (rows !== last) subscriber.next((last = rows));
          }
        } catch (error) {
          subscriber.error(error);
        }
        isReading = false;
      };
      const repeat = () => {
        const run = follow();
        this.running.add(run);
        void run.then(() => this.running.delete(run));
      };
      const entry = { tables, repeat };
      this.reads.add(entry);
      entry.repeat();
      return () => this.reads.delete(entry);
    });
  }
}

/** Hands on the old object for each row that has not changed, and the old list when none has. */
function keepEqual<R extends { id: string }>(old: R[] | undefined, rows: R[]): R[] {
  if (!old) return rows;
  const oldById = new Map(old.map((row) => [row.id, row]));
  const properties = Object.keys(rows[0] ?? {}) as (keyof R)[];
  const kept = rows.map((row) => {
    const before = oldById.get(row.id);
    if (!before) return row;
    // A plain loop: this compares thousands of values after each write.
    for (const property of properties) if (before[property] !== row[property]) return row;
    return before;
  });
  return kept.length === old.length && kept.every((row, index) => row === old[index]) ? old : kept;
}
