/*
 * Pushes pending logs in rounds: deletions, updates, new meals for analysis, then the other new
 * logs. Each round reads the rows afresh, notes what it is about to send and sends it all at once.
 * Rounds share a set of row ids that have to sit this push out.
 */
import { database } from '@/data/dbConfig/database';
import type { LogsModel } from '@/data/dbConfig/LogsSchema';
import { logSyncError } from '@/data/sync/logSyncError';
import { EMPTY_RESULT, type SyncResult } from '@/data/sync/SyncResult';
import { logger } from '@/lib/instrumentation/logger';
import { oneAtATime } from '@/lib/oneAtATime';

import { beginRequest } from './endedPushes';
import { findUnheardWork } from './findUnheardWork';
import { getPendingForSyncLogs } from './logQueries';
import { isOfflineRecord } from './offlineRecords';
import { createRemoteLog, deleteRemoteAndLocalLog, updateRemoteAndLocalLog } from './sendLog';
import { noteSentLogs, sentLogFromRow } from './sentLogs';

/** Sends every change of a log that the backend has not accepted yet. What fails waits for the next push. */
export const syncPendingLogs = oneAtATime(async (): Promise<SyncResult> => {
  // Read before the first wait, so that all writes and requests of this push carry the count it
  // began with.
  const { resets } = database;
  try {
    if (!(await getPendingForSyncLogs()).length) return EMPTY_RESULT;
    return await push(resets);
  } catch (error) {
    const errorMessage = String(error);
    logger.error(`[syncPendingLogs] Error syncing pending logs. ${errorMessage}`, { errorMessage });
    throw error;
  }
});

const isActive = (row: LogsModel) => row.state === 'active';
const isNew = (row: LogsModel) => isOfflineRecord(row.pubId);

async function push(resets: number): Promise<SyncResult> {
  // Rows whose earlier sending is still unsettled are held back, as sending them again could make
  // a second log.
  const waitsForNextPush = new Set(await findUnheardWork());
  const sendAll = async (belongs: (row: LogsModel) => boolean, send: typeof createRemoteLog) => {
    // Noted in the same write that reads the rows and before any request leaves, so a push that
    // breaks off still leaves a trace of what it sent.
    const toSend = await database.write(async (writer) => {
      const rows = (await getPendingForSyncLogs()).filter(
        (row) => !waitsForNextPush.has(row.id) && belongs(row),
      );
      if (rows.length) await writer.batch([await noteSentLogs(rows.map(sentLogFromRow))]);
      return rows;
    }, resets);
    const results = await Promise.allSettled(toSend.map((row) => send(row, { ...beginRequest(), resets })));
    // A row that failed may fit a later round, too, and must not go out twice in one push.
    toSend.forEach(({ id }, index) => results[index]?.status === 'rejected' && waitsForNextPush.add(id));
    return countSuccessfulOperationsAndLogErrorsInSettledResults(results);
  };
  const deleted = await sendAll((row) => !isActive(row), deleteRemoteAndLocalLog);
  const updated = await sendAll((row) => isActive(row) && !isNew(row), updateRemoteAndLocalLog);
  // A missing flag counts as false, so each new row belongs to exactly one of the two rounds.
  const sendNew = (isForAnalysis: boolean) =>
    sendAll(
      (row) => isActive(row) && isNew(row) && !!row.isAsyncAiDetectionLog === isForAnalysis,
      createRemoteLog,
    );
  // A meal whose analysis is refused becomes one of the others.
  const created = (await sendNew(true)) + (await sendNew(false));
  return { created, updated, deleted };
}

/**
 * Failures are logged here and not thrown: of three results with one rejected, it returns 2.
 */
function countSuccessfulOperationsAndLogErrorsInSettledResults(
  results: readonly PromiseSettledResult<void>[],
): number {
  const failures = results.filter((result) => result.status === 'rejected');
  for (const { reason } of failures) logSyncError(reason.message, reason.cause);
  return results.length - failures.length;
}
