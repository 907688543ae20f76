import { database } from '@/data/dbConfig/database';
import type { LogsModel } from '@/data/dbConfig/LogsSchema';
import { SyncControlSchema } from '@/data/dbConfig/SyncControlSchema';
import { storeControlValue } from '@/data/syncControl/storeControlValue';
import { SENT_LOGS } from '@/data/syncControl/SyncControlFlags';
import type { Operation } from '@/lib/database/operations';

import { isOfflineRecord } from './offlineRecords';

/**
 * A log as it was sent. Without an answer the backend can have done its work, or can still do it much later. So the
 * note stays and tells what comes of it from what is new. Its time says which log it is, and which of its versions.
 */
export interface SentLog {
  rowId: string;
  /** The backend's id. A new log had none yet. */
  pubId?: string;
  /** The row's stamp when it was sent: another one now means that the member has changed it since. */
  updatedAt: number;
  type: string;
  timestamp: number;
  /** A described meal gets its title from the backend. */
  title?: string | null;
}

/** Without a network each try leaves a note. Only the newest can still matter. */
const MOST_NOTES = 200;

export async function getSentLogs(): Promise<SentLog[]> {
  const [row] = await database.query(SyncControlSchema).where({ key: SENT_LOGS }).fetch();
  return row ? JSON.parse(row.value) : [];
}

export const noteSentLogs = async (logs: readonly SentLog[]): Promise<Operation> =>
  storeControlValue(SENT_LOGS, [...(await getSentLogs()), ...logs].slice(-MOST_NOTES));

export const sentLogFromRow = ({
  id,
  pubId,
  updatedAt,
  type,
  timestamp,
  title,
  ...row
}: LogsModel): SentLog => ({
  rowId: id,
  ...(!isOfflineRecord(pubId) && { pubId }),
  updatedAt,
  type,
  timestamp,
  ...(!row.isAsyncAiDetectionLog && { title }),
});

/** For a request that was answered. An earlier one for the same log may still be without an answer. */
export async function strikeOutSentLog({ id, updatedAt }: LogsModel): Promise<Operation[]> {
  const notes = await getSentLogs();
  const answered = notes.findIndex((note) => note.rowId === id && note.updatedAt === updatedAt);
  const others = notes.filter((_, index) => index !== answered);
  return answered < 0 ? [] : [await storeControlValue(SENT_LOGS, others)];
}

type Version = Pick<SentLog, 'timestamp' | 'title' | 'type'>;

/** Whether the backend's log is the one that was sent, as it was sent. */
export const isAsSent = (sent: Version, log: Version): boolean =>
  sent.type === log.type &&
  sent.timestamp === log.timestamp &&
  (sent.title === undefined || (sent.title || null) === (log.title || null));
