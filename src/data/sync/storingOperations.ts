import { database } from '@/data/dbConfig/database';
import { changesOf } from '@/lib/database/changesOf';
import { insert, update } from '@/lib/database/operations';
import type { Row, Table } from '@/lib/database/table';

/** A property that is left undefined keeps its stored value. */
export type RecordToStore<T extends Table> = Partial<Row<T>> & { readonly id: string };

/** What brings records into their table: known rows change where they differ. No id may come twice. */
export async function storingOperations<T extends Table>(table: T, records: readonly RecordToStore<T>[]) {
  const rows = await database
    .query(table)
    .withIds(records.map(({ id }) => id))
    .fetch();
  const stored = new Map(rows.map((row) => [row.id, row]));
  const toUpdate = records.flatMap((record) => {
    const row = stored.get(record.id);
    const changes = row && changesOf(row, record);
    return changes ? [update(table, row, changes)] : [];
  });
  const toInsert = records.filter(({ id }) => !stored.has(id)).map((record) => insert(table, record));
  return { toUpdate, toInsert };
}
