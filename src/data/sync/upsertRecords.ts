import { database } from '@/data/dbConfig/database';
import { changesOf } from '@/lib/database/changesOf';
import { insert, update } from '@/lib/database/operations';
import type { Row, Table } from '@/lib/database/table';

import type { SyncResult } from './SyncResult';

type StoredRecord<T extends Table> = Partial<Row<T>> & { readonly id: string };

/** Stores new records and changes known ones where they differ. It removes none. */
export async function upsertRecords<T extends Table>(
  table: T,
  fromBackend: readonly StoredRecord<T>[],
  resetsBefore: number,
): Promise<SyncResult> {
  const records = [...new Map(fromBackend.map((record) => [record.id, record])).values()];
  if (!records.length) return { created: 0, updated: 0, deleted: 0 };
  return database.write(async (writer) => {
    const ids = records.map(({ id }) => id);
    const rows = await database.query(table).withIds(ids).fetch();
    const stored = new Map(rows.map((row) => [row.id, row]));
    const known = records.filter(({ id }) => stored.has(id));
    const created = records.filter(({ id }) => !stored.has(id));
    await writer.batch([
      ...known.flatMap((record) => {
        const row = stored.get(record.id);
        const changes = row && changesOf(row, record);
        return changes ? [update(table, row, changes)] : [];
      }),
      ...created.map((record) => insert(table, record)),
    ]);
    return { created: created.length, updated: known.length, deleted: 0 };
  }, resetsBefore);
}
