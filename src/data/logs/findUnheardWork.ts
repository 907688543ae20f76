import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';

import { LookupDirection } from '@/data/gql/enums';
import { logSyncError } from '@/data/sync/logSyncError';

import { getPendingForSyncLogs } from './logQueries';
import { isOfflineRecord } from './offlineRecords';
import { getSentLogs, isUnheardSave } from './sentLogs';
import { syncLogsPerBatch } from './syncLogsPerBatch';

/**
 * Looks for what was sent before without an answer: the pull of their days gives new logs that the backend has made
 * their ids, and takes over what a meal's editor has saved there. Gives the rows for which that could not be found out,
 * which must not be sent yet.
 */
export async function findUnheardWork(): Promise<ReadonlySet<string>> {
  const waiting = await getPendingForSyncLogs();
  const sent = (await getSentLogs()).filter((note) =>
    waiting.some((row) => row.id === note.rowId && (isOfflineRecord(row.pubId) || isUnheardSave(note, row))),
  );
  try {
    const days = new Set(sent.map(({ timestamp }) => startOfDay(timestamp).getTime()));
    for (const day of days) await syncLogsPerBatch(LookupDirection.Backwards, new Date(day), endOfDay(day));
    return new Set();
  } catch (error) {
    logSyncError(String(error), 'logs');
    return new Set(sent.map(({ rowId }) => rowId));
  }
}
