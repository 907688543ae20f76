import { database } from '@/data/dbConfig/database';
import type { LogsModel } from '@/data/dbConfig/LogsSchema';
import { failureText } from '@/data/sync/failureText';
import { logSyncError } from '@/data/sync/logSyncError';
import { EMPTY_RESULT, type SyncResult } from '@/data/sync/SyncResult';
import { logger } from '@/lib/instrumentation/logger';
import { oneAtATime } from '@/lib/oneAtATime';

import { afterInterruptedPush } from './afterInterruptedPush';
import { clearUpEarlierCreations } from './clearUpEarlierCreations';
import { getPendingForSyncLogs } from './logQueries';
import { noteCreations } from './logsBeingCreated';
import { isOfflineRecord } from './offlineRecords';
import { createRemoteLog, deleteRemoteAndLocalLog, updateRemoteAndLocalLog } from './sendLog';

/** Sends every change of a log that the backend has not accepted yet. What fails waits for the next push. */
export const syncPendingLogs = oneAtATime(async (): Promise<SyncResult> => {
  const { resets } = database;
  try {
    if (!(await getPendingForSyncLogs()).length) return EMPTY_RESULT;
    return await afterInterruptedPush(() => push(resets), resets);
  } catch (error) {
    const errorMessage = failureText(error);
    logger.error(`[syncPendingLogs] Error syncing pending logs. ${errorMessage}`, { errorMessage });
    throw error;
  }
});

const isActive = (row: LogsModel) => row.state === 'active';
const isNew = (row: LogsModel) => isOfflineRecord(row.pubId);

async function push(resets: number): Promise<SyncResult> {
  const unclear = await clearUpEarlierCreations(resets);
  const pending = async (belongs: (row: LogsModel) => boolean) =>
    (await getPendingForSyncLogs()).filter((row) => !unclear.has(row.id) && belongs(row));
  const sendAll = async (rows: readonly LogsModel[], send: typeof createRemoteLog) =>
    countSuccessfulOperationsAndLogErrorsInSettledResults(
      await Promise.allSettled(rows.map((row) => send(row, resets))),
    );

  const deleted = await sendAll(await pending((row) => !isActive(row)), deleteRemoteAndLocalLog);
  const updated = await sendAll(
    await pending((row) => isActive(row) && !isNew(row)),
    updateRemoteAndLocalLog,
  );
  const toCreate = await database.write(async (writer) => {
    const rows = await pending((row) => isActive(row) && isNew(row));
    if (rows.length) await writer.batch([await noteCreations(rows)]);
    return rows;
  }, resets);
  return { created: await sendAll(toCreate, createRemoteLog), updated, deleted };
}

function countSuccessfulOperationsAndLogErrorsInSettledResults(
  results: readonly PromiseSettledResult<void>[],
): number {
  const failures = results.filter((result) => result.status === 'rejected');
  for (const { reason } of failures) logSyncError(reason.message, reason.cause);
  return results.length - failures.length;
}
