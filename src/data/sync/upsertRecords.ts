/*
 * Merges an answer into a table within one database write: `storingOperations` sorts the records
 * into inserts and updates, and a single batch applies both.
 */
import { database } from '@/data/dbConfig/database';
import type { Table } from '@/lib/database/table';

import { type RecordToStore, storingOperations } from './storingOperations';
import { EMPTY_RESULT, type SyncResult } from './SyncResult';

/** Stores new records and changes known ones where they differ. It removes none. */
export async function upsertRecords<T extends Table>(
  table: T,
  fromBackend: readonly RecordToStore<T>[],
  resetsBefore: number,
): Promise<SyncResult> {
  // `storingOperations` takes no id twice. Of records with the same id the last one wins, because
  // a later entry replaces the earlier one in the map.
  const records = [...new Map(fromBackend.map((record) => [record.id, record])).values()];
  if (!records.length) return EMPTY_RESULT;
  return database.write(async (writer) => {
    const { toInsert, toUpdate } = await storingOperations(table, records);
    await writer.batch([...toUpdate, ...toInsert]);
    return { created: toInsert.length, updated: records.length - toInsert.length, deleted: 0 };
  }, resetsBefore);
}
