/*
 * Checks whether the dataset has any record and, if not, rewrites both of its edges so that the
 * walks after it start over; it has to run before them.
 */
import { startOfToday } from 'date-fns/startOfToday';

import { database } from '@/data/dbConfig/database';
import { setSyncControlFlag } from '@/data/syncControl/setSyncControlFlag';

import { EMPTY_RESULT, type SyncResult } from './SyncResult';
import type { WindowedDataset } from './WindowedDataset';

/** With nothing stored, a dataset begins anew: forwards from today, and backwards from there. */
export async function resetControlFlagsIfTableIsEmpty(dataset: WindowedDataset): Promise<SyncResult> {
  const { resets } = database;
  if (!(await dataset.mostRecentRecordByUpdatedAt())) {
    await setSyncControlFlag(dataset.syncControlFlagTo, startOfToday().getTime(), resets);
    // With 0 here, `syncDataBackwards` starts from two days ahead instead of from an old edge.
    await setSyncControlFlag(dataset.syncControlFlagFrom, 0, resets);
  }
  return EMPTY_RESULT;
}
