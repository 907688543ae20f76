/*
 * Compares the stored rows of a range with an answer and applies removals, updates and inserts in
 * one batch inside one database write. The range decides only what may be removed; records of the
 * answer are stored wherever they lie.
 */
import { database } from '@/data/dbConfig/database';
import { remove } from '@/lib/database/operations';
import type { Query } from '@/lib/database/Query';
import type { Table } from '@/lib/database/table';
import { logger } from '@/lib/instrumentation/logger';

import { type RecordToStore, storingOperations } from './storingOperations';

/**
 * Makes a range of a table equal to what the backend has for it. Rows outside the range are never removed. For
 * `resetsBefore` see `Database.write`.
 */
export const upsertRecordsOrDeleteMissingOnes = <T extends Table>(
  table: T,
  rowsInRange: Query<T>,
  fromBackend: readonly RecordToStore<T>[],
  resetsBefore: number,
): Promise<void> =>
  database.write(async (writer) => {
    const existing = await rowsInRange.fetch();
    // Only when both sides are empty is there nothing to do. An empty answer for a range with rows
    // removes them all.
    if (!existing.length && !fromBackend.length) {
      logger.debug(`[upsertRecords] No records to insert or update for table ${table.name}`);
      return;
    }
    const records = new Map<string, RecordToStore<T>>();
    // The first record of an id wins here, whereas in `upsertRecords` the last one does.
    for (const record of fromBackend) if (!records.has(record.id)) records.set(record.id, record);
    // Matched by id alone, so a row whose new values move it out of the range is updated, not
    // removed.
    const toDelete = existing.filter((row) => !records.has(row.id));
    const { toInsert, toUpdate } = await storingOperations(table, [...records.values()]);

    logger.debug(`[upsertRecords] Inserting/updating/deleting records for table ${table.name}`, {
      toInsert: toInsert.length,
      toUpdate: toUpdate.length,
      toDelete: toDelete.length,
    });
    await writer.batch([...toDelete.map((row) => remove(table, row)), ...toUpdate, ...toInsert]);
  }, resetsBefore);
