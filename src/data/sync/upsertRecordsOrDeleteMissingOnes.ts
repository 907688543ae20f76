import { database } from '@/data/dbConfig/database';
import { changesOf } from '@/lib/database/changesOf';
import { insert, remove, update } from '@/lib/database/operations';
import type { Query } from '@/lib/database/Query';
import type { Row, Table } from '@/lib/database/table';
import { logger } from '@/lib/instrumentation/logger';

type StoredRecord<T extends Table> = Partial<Row<T>> & { readonly id: string };

/**
 * Makes a range of a table equal to what the backend has for it. Rows outside the range are never removed. A
 * property that a record leaves undefined keeps its stored value. For `resetsBefore` see `Database.write`.
 */
export const upsertRecordsOrDeleteMissingOnes = <T extends Table>(
  table: T,
  rowsInRange: Query<T>,
  fromBackend: readonly StoredRecord<T>[],
  resetsBefore: number,
): Promise<void> =>
  database.write(async (writer) => {
    const existing = await rowsInRange.fetch();
    if (!existing.length && !fromBackend.length) {
      logger.debug(`[upsertRecords] No records to insert or update for table ${table.name}`);
      return;
    }
    const records = new Map<string, StoredRecord<T>>();
    for (const record of fromBackend) if (!records.has(record.id)) records.set(record.id, record);
    const toDelete = existing.filter((row) => !records.has(row.id));

    const toCompare = await database
      .query(table)
      .withIds([...records.keys()])
      .fetch();
    const stored = new Map(toCompare.map((row) => [row.id, row]));
    const toInsert = [...records.values()].filter((record) => !stored.has(record.id));
    const toUpdate = toCompare.flatMap((row) => {
      const changes = changesOf(row, records.get(row.id) ?? {});
      return changes ? [update(table, row, changes)] : [];
    });

    logger.debug(`[upsertRecords] Inserting/updating/deleting records for table ${table.name}`, {
      toInsert: toInsert.length,
      toUpdate: toUpdate.length,
      toDelete: toDelete.length,
    });
    await writer.batch([
      ...toDelete.map((row) => remove(table, row)),
      ...toUpdate,
      ...toInsert.map((record) => insert(table, record)),
    ]);
  }, resetsBefore);
