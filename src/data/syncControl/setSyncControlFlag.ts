import { database } from '@/data/dbConfig/database';
import { SyncControlSchema } from '@/data/dbConfig/SyncControlSchema';
import { insert, update } from '@/lib/database/operations';

import { type SyncControlFlag, SyncControlFlags } from './SyncControlFlags';

/** Stores one value under each key. For `resetsBefore` see `Database.write`. */
export const setSyncControlFlag = (
  key: SyncControlFlag,
  flag: boolean | number,
  resetsBefore?: number,
): Promise<void> =>
  database.write(async (writer) => {
    const [row] = await database.query(SyncControlSchema).where({ key }).fetch();
    const value = JSON.stringify(String(flag));
    await writer.batch([
      row ? update(SyncControlSchema, row, { value }) : insert(SyncControlSchema, { key, value }),
    ]);
  }, resetsBefore);

export const setDatabaseIsSyncing = (flag: boolean) =>
  setSyncControlFlag(SyncControlFlags.DATABASE_IS_SYNCING, flag);

export const setDisplayLoaderIndicatorWhileSyncing = (flag: boolean) =>
  setSyncControlFlag(SyncControlFlags.DISPLAY_SYNC_LOADER_INDICATOR_WHILE_SYNCING, flag);
