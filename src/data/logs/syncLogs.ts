import { database } from '@/data/dbConfig/database';
import { type DatasetSyncResult, handleSyncResultPromises } from '@/data/sync/handleSyncResultPromises';
import { resetControlFlagsIfTableIsEmpty } from '@/data/sync/resetControlFlagsIfTableIsEmpty';
import { syncDataBackwards } from '@/data/sync/syncDataBackwards';
import { syncDataForwards } from '@/data/sync/syncDataForwards';
import { EMPTY_RESULT, type SyncResult } from '@/data/sync/SyncResult';
import { deleteTemporaryZones } from '@/data/zones/temporaryZones';
import { zonesDataset } from '@/data/zones/zonesDataset';

import { readSumsOfChangedDays } from './changedDays';
import { followAnalyses } from './followAnalyses';
import { getPendingForSyncLogs } from './logQueries';
import { logsDataset } from './logsDataset';
import { endOldNotes } from './sentLogs';
import { syncPendingLogs } from './syncPendingLogs';

/** Pulls what is new in logs and zones and, unless it runs forwards only, the next windows of the past. */
export async function syncLogs(forwardsOnly = true): Promise<DatasetSyncResult> {
  const { resets } = database;
  const begun = Date.now();
  const waiting = (await getPendingForSyncLogs()).map(({ id }) => id);
  const result = await handleSyncResultPromises('logs_zones', [
    () => resetControlFlagsIfTableIsEmpty(logsDataset),
    () => resetControlFlagsIfTableIsEmpty(zonesDataset),
    () => syncDataForwards(logsDataset),
    () => syncDataForwards(zonesDataset),
    deleteTemporaryZones,
    ...(forwardsOnly ? [] : [() => syncDataBackwards(logsDataset), () => syncDataBackwards(zonesDataset)]),
    // After a reset of the clock what came of a request lies in the past, too.
    () => endOldNotes(begun, resets).then(() => EMPTY_RESULT),
    () => sendWhatPullsFound(waiting),
  ]);
  readSumsOfChangedDays();
  await followAnalyses(syncLogs);
  return result;
}

/** A log that came twice, or an old change that has overtaken a newer one, is put right at once. */
async function sendWhatPullsFound(waitingBefore: readonly string[]): Promise<SyncResult> {
  const hasFound = (await getPendingForSyncLogs()).some(({ id }) => !waitingBefore.includes(id));
  return hasFound ? syncPendingLogs() : EMPTY_RESULT;
}
