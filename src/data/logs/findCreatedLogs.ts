import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';

import { LookupDirection } from '@/data/gql/enums';
import { logSyncError } from '@/data/sync/logSyncError';

import { getPendingForSyncLogs } from './logQueries';
import { isOfflineRecord } from './offlineRecords';
import { getSentLogs } from './sentLogs';
import { syncLogsPerBatch } from './syncLogsPerBatch';

/**
 * Looks for new logs that were sent before without an answer: the pull of their days gives those that the backend has
 * made their ids. Gives the rows for which that could not be found out, which must not be sent again yet.
 */
export async function findCreatedLogs(): Promise<ReadonlySet<string>> {
  const waiting = (await getPendingForSyncLogs()).filter(({ pubId }) => isOfflineRecord(pubId));
  const sent = (await getSentLogs()).filter(({ rowId }) => waiting.some(({ id }) => id === rowId));
  try {
    const days = new Set(sent.map(({ timestamp }) => startOfDay(timestamp).getTime()));
    for (const day of days) await syncLogsPerBatch(LookupDirection.Backwards, new Date(day), endOfDay(day));
    return new Set();
  } catch (error) {
    logSyncError(String(error), 'logs');
    return new Set(sent.map(({ rowId }) => rowId));
  }
}
