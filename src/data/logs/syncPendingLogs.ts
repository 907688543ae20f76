import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';

import { database } from '@/data/dbConfig/database';
import type { LogsModel } from '@/data/dbConfig/LogsSchema';
import { LookupDirection } from '@/data/gql/enums';
import { failureText } from '@/data/sync/failureText';
import { logSyncError } from '@/data/sync/logSyncError';
import type { SyncResult } from '@/data/sync/SyncResult';
import { SECOND_MS } from '@/lib/dateHelper/units';
import { logger } from '@/lib/instrumentation/logger';
import { oneAtATime } from '@/lib/oneAtATime';
import { delay } from '@/lib/promiseHelper';

import { getPendingForSyncLogs } from './logQueries';
import {
  getLogsBeingCreated,
  type LogBeingCreated,
  noteCreations,
  strikeOutCreations,
} from './logsBeingCreated';
import { isOfflineRecord } from './offlineRecords';
import { createRemoteLog, deleteRemoteAndLocalLog, updateRemoteAndLocalLog } from './sendLog';
import { syncLogsPerBatch } from './syncLogsPerBatch';

/** Sends every change of a log that the backend has not accepted yet. What fails waits for the next push. */
export const syncPendingLogs = oneAtATime(async (): Promise<SyncResult> => {
  const { resets } = database;
  try {
    const unclear = await clearUpEarlierCreations(resets);
    const pending = async (belongs: (row: LogsModel) => boolean) =>
      (await getPendingForSyncLogs()).filter((row) => !unclear.has(row.id) && belongs(row));
    const sendAll = async (rows: readonly LogsModel[], send: typeof createRemoteLog) =>
      countSuccessfulOperationsAndLogErrorsInSettledResults(
        await Promise.allSettled(rows.map((row) => send(row, resets))),
      );

    const isActive = (row: LogsModel) => row.state === 'active';
    const isNew = (row: LogsModel) => isOfflineRecord(row.pubId);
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
  } catch (error) {
    const errorMessage = failureText(error);
    logger.error(`[syncPendingLogs] Error syncing pending logs. ${errorMessage}`, { errorMessage });
    throw error;
  }
});

function countSuccessfulOperationsAndLogErrorsInSettledResults(
  results: readonly PromiseSettledResult<void>[],
): number {
  const failures = results.filter((result) => result.status === 'rejected');
  for (const { reason } of failures) logSyncError(reason.message, reason.cause);
  return results.length - failures.length;
}

/** A request of an app that was closed can still be on its way for that long. */
const ON_ITS_WAY_MS = 5 * SECOND_MS;
const appStart = Date.now();

/**
 * Finds out what became of creations that were never answered: the pull of their days gives those that the
 * backend has made their ids; the others may be sent again. Gives the rows for which that could not be found out.
 */
async function clearUpEarlierCreations(resets: number): Promise<ReadonlySet<string>> {
  const notes = await getLogsBeingCreated();
  const rowIds = notes.map(({ rowId }) => rowId);
  try {
    await untilArrived(notes);
    const days = new Set(notes.map(({ timestamp }) => startOfDay(timestamp).getTime()));
    for (const day of days) await syncLogsPerBatch(LookupDirection.Backwards, new Date(day), endOfDay(day));
    if (notes.length)
      await database.write(async (writer) => writer.batch(await strikeOutCreations(rowIds)), resets);
    return new Set();
  } catch (error) {
    logSyncError(failureText(error), 'logs');
    return new Set(rowIds);
  }
}

async function untilArrived(notes: readonly LogBeingCreated[]): Promise<void> {
  const sentBefore = notes.map(({ sentAt }) => sentAt).filter((sentAt) => sentAt <= appStart);
  const rest = Math.max(...sentBefore) + ON_ITS_WAY_MS - Date.now();
  if (rest > 0) await delay(Math.min(rest, ON_ITS_WAY_MS));
}
