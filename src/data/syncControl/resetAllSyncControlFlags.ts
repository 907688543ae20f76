import { database } from '@/data/dbConfig/database';
import { SyncControlSchema } from '@/data/dbConfig/SyncControlSchema';
import { SyncedDaysSchema } from '@/data/dbConfig/SyncedDaysSchema';
import { TableName } from '@/data/dbConfig/tables';

import { SENT_LOGS } from './SyncControlFlags';
import { noteForgottenDays } from './syncedDays';

/** Forgets what was pulled, so that the next sync pulls everything anew. Notes of what was sent are no such thing. */
export function resetAllSyncControlFlags(): Promise<void> {
  noteForgottenDays();
  return database.write((writer) =>
    writer.execute(
      [SyncedDaysSchema, SyncControlSchema],
      [`delete from ${TableName.SYNCED_DAYS}`],
      [`delete from ${TableName.SYNC_CONTROL} where key <> ?`, SENT_LOGS],
    ),
  );
}
