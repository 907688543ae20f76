/*
 * Writes sync flags as text under their keys. The row is looked up inside the write block, so
 * insert or update is chosen in the same block that applies it. The text passes through JSON too:
 * true is kept as "true", quotes included.
 */
import { database } from '@/data/dbConfig/database';

import { storeControlValue } from './storeControlValue';
import { type SyncControlFlag, SyncControlFlags } from './SyncControlFlags';

/** Stores one value under each key. For `resetsBefore` see `Database.write`. */
export const setSyncControlFlag = (
  key: SyncControlFlag,
  flag: boolean | number,
  resetsBefore?: number,
): Promise<void> =>
  database.write(async (writer) => writer.batch([await storeControlValue(key, String(flag))]), resetsBefore);

export const setDatabaseIsSyncing = (flag: boolean, resetsBefore?: number) =>
  setSyncControlFlag(SyncControlFlags.DATABASE_IS_SYNCING, flag, resetsBefore);

export const setDisplayLoaderIndicatorWhileSyncing = (flag: boolean, resetsBefore?: number) =>
  setSyncControlFlag(SyncControlFlags.DISPLAY_SYNC_LOADER_INDICATOR_WHILE_SYNCING, flag, resetsBefore);
