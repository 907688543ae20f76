import { database } from '@/data/dbConfig/database';
import type { LogsModel } from '@/data/dbConfig/LogsSchema';
import { SyncControlSchema } from '@/data/dbConfig/SyncControlSchema';
import { storeControlValue } from '@/data/syncControl/storeControlValue';
import { LOGS_BEING_CREATED } from '@/data/syncControl/SyncControlFlags';
import type { Operation } from '@/lib/database/operations';

/**
 * A log as it was sent to be created. The answer can be lost although the backend has made the log: the note
 * tells that log from a new one, so that it is not sent again.
 */
export interface LogBeingCreated {
  rowId: string;
  /** The row's stamp when it was sent: another one now means that the member has changed it since. */
  updatedAt: number;
  type: string;
  timestamp: number;
  /** A quick meal gets its title from the backend; its photo tells it. */
  title?: string | null;
  imageKey?: string | null;
}

export async function getLogsBeingCreated(): Promise<LogBeingCreated[]> {
  const [row] = await database.query(SyncControlSchema).where({ key: LOGS_BEING_CREATED }).fetch();
  return row ? JSON.parse(row.value) : [];
}

const store = (notes: readonly LogBeingCreated[]) => storeControlValue(LOGS_BEING_CREATED, notes);

export async function noteCreations(rows: readonly LogsModel[]): Promise<Operation> {
  const notes = rows.map(
    ({ id: rowId, updatedAt, type, timestamp, title, imageKey, isAsyncAiDetectionLog }) => ({
      rowId,
      updatedAt,
      type,
      timestamp,
      ...(isAsyncAiDetectionLog ? { imageKey } : { title }),
    }),
  );
  return store([...(await getLogsBeingCreated()), ...notes]);
}

export async function strikeOutCreations(rowIds: readonly string[]): Promise<Operation[]> {
  const notes = await getLogsBeingCreated();
  const left = notes.filter(({ rowId }) => !rowIds.includes(rowId));
  return left.length === notes.length ? [] : [await store(left)];
}

interface BackendLog {
  state: string;
  type: string;
  timestamp: number;
  title?: string | null;
  imageKey?: string | null;
}

/** Whether the backend's log can be the one that was sent. */
export const isLogOfNote = (note: Omit<LogBeingCreated, 'rowId' | 'updatedAt'>, log: BackendLog): boolean =>
  log.state === 'active' &&
  note.type === log.type &&
  note.timestamp === log.timestamp &&
  (note.title === undefined || note.title === log.title) &&
  (note.imageKey === undefined || note.imageKey === log.imageKey);
