import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';

import { database } from '@/data/dbConfig/database';
import { LookupDirection } from '@/data/gql/enums';
import { failureText } from '@/data/sync/failureText';
import { logSyncError } from '@/data/sync/logSyncError';

import { getLogsBeingCreated, strikeOutCreations } from './logsBeingCreated';
import { syncLogsPerBatch } from './syncLogsPerBatch';

/**
 * Finds out what became of creations that were never answered: the pull of their days gives those that the
 * backend has made their ids; the others may be sent again. Gives the rows for which that could not be found out.
 */
export async function clearUpEarlierCreations(resets: number): Promise<ReadonlySet<string>> {
  const notes = await getLogsBeingCreated();
  if (!notes.length) return new Set();
  const rowIds = notes.map(({ rowId }) => rowId);
  try {
    const days = new Set(notes.map(({ timestamp }) => startOfDay(timestamp).getTime()));
    for (const day of days) await syncLogsPerBatch(LookupDirection.Backwards, new Date(day), endOfDay(day));
    await database.write(async (writer) => writer.batch(await strikeOutCreations(rowIds)), resets);
    return new Set();
  } catch (error) {
    logSyncError(failureText(error), 'logs');
    return new Set(rowIds);
  }
}
