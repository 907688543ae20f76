import { database } from '@/data/dbConfig/database';
import type { LogsModel } from '@/data/dbConfig/LogsSchema';
import { SyncControlSchema } from '@/data/dbConfig/SyncControlSchema';
import { storeControlValue } from '@/data/syncControl/storeControlValue';
import { SENT_LOGS } from '@/data/syncControl/SyncControlFlags';
import type { Operation } from '@/lib/database/operations';
import { HOUR_MS } from '@/lib/dateHelper/units';

import { getPendingForSyncLogs } from './logQueries';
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
  /** When it was sent. */
  sentAt?: number;
}

export async function getSentLogs(): Promise<SentLog[]> {
  const [row] = await database.query(SyncControlSchema).where({ key: SENT_LOGS }).fetch();
  return row ? JSON.parse(row.value) : [];
}

/** Without a network each try leaves a note. Of equal ones two are enough: one for the try that is answered, one for all others. */
export async function noteSentLogs(logs: readonly SentLog[]): Promise<Operation> {
  const notes = await getSentLogs();
  for (const log of logs) {
    const [older, newer] = notes.filter((note) => isSameNote(note, log));
    if (older && newer) notes.splice(notes.indexOf(older), 1);
    notes.push({ ...log, sentAt: Date.now() });
  }
  return storeControlValue(SENT_LOGS, notes);
}

/**
 * Ends the notes of requests that were sent an hour before the moment: all that came of them has been pulled by now. Later
 * on, a log with the same time is another one. Those of logs that still wait to be sent stay.
 */
export const endOldNotes = (pulledAt: number, resets: number): Promise<void> =>
  database.write(async (writer) => {
    const notes = await getSentLogs();
    const waiting = new Set((await getPendingForSyncLogs()).map(({ id }) => id));
    // The clock can have been wrong, or been put right during the pull.
    const isOld = ({ sentAt = 0 }: SentLog) =>
      [pulledAt, Date.now()].every((time) => Math.abs(time - sentAt) > HOUR_MS);
    const others = notes.filter((note) => waiting.has(note.rowId) || !isOld(note));
    if (others.length < notes.length) await writer.batch([await storeControlValue(SENT_LOGS, others)]);
  }, resets);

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
export async function strikeOutSentLog(row: LogsModel, notes: readonly SentLog[]): Promise<Operation[]> {
  const answered = notes.findIndex((note) => isSameNote(note, sentLogFromRow(row)));
  const others = notes.filter((_, index) => index !== answered);
  return answered < 0 ? [] : [await storeControlValue(SENT_LOGS, others)];
}

const isSameNote = (one: SentLog, other: SentLog) =>
  one.rowId === other.rowId && one.updatedAt === other.updatedAt && isLogAsSent(one, other);

/**
 * Whether the note is of a meal that its editor has saved without an answer. Such a save has a time of its own. The row
 * does not show it, and what waits there is older: the member has not changed it since.
 */
export const isUnheardSave = (note: SentLog, row: LogsModel): boolean =>
  note.pubId === row.pubId && note.updatedAt === row.updatedAt && note.timestamp !== row.timestamp;

type Version = Pick<SentLog, 'timestamp' | 'title' | 'type'>;

/** Whether the backend's log is the one that was sent, as it was sent. */
export const isLogAsSent = (sent: Version, log: Version): boolean =>
  sent.type === log.type &&
  sent.timestamp === log.timestamp &&
  (sent.title === undefined || (sent.title || null) === (log.title || null));
