import { database } from '@/data/dbConfig/database';
import type { LogsModel } from '@/data/dbConfig/LogsSchema';
import { SyncControlSchema } from '@/data/dbConfig/SyncControlSchema';
import { storeControlValue } from '@/data/syncControl/storeControlValue';
import { LOGS_BEING_CREATED } from '@/data/syncControl/SyncControlFlags';
import type { Operation } from '@/lib/database/operations';

/**
 * A log as it was sent to be created. The answer can be lost although the backend has made the log: its time, which
 * no other log has, tells it from a new one, so that it is not sent again.
 */
export interface LogBeingCreated {
  rowId: string;
  /** The row's stamp when it was sent: another one now means that the member has changed it since. */
  updatedAt: number;
  type: string;
  timestamp: number;
}

export async function getLogsBeingCreated(): Promise<LogBeingCreated[]> {
  const [row] = await database.query(SyncControlSchema).where({ key: LOGS_BEING_CREATED }).fetch();
  return row ? JSON.parse(row.value) : [];
}

const store = (notes: readonly LogBeingCreated[]) => storeControlValue(LOGS_BEING_CREATED, notes);

export async function noteCreations(rows: readonly LogsModel[]): Promise<Operation> {
  const notes = rows.map(({ id: rowId, updatedAt, type, timestamp }) => ({
    rowId,
    updatedAt,
    type,
    timestamp,
  }));
  return store([...(await getLogsBeingCreated()), ...notes]);
}

export async function strikeOutCreations(rowIds: readonly string[]): Promise<Operation[]> {
  const notes = await getLogsBeingCreated();
  const left = notes.filter(({ rowId }) => !rowIds.includes(rowId));
  return left.length === notes.length ? [] : [await store(left)];
}

/** Whether the backend's log is the one that was sent. */
export const isLogOfNote = (
  { timestamp, type }: Pick<LogBeingCreated, 'timestamp' | 'type'>,
  log: Pick<LogBeingCreated, 'timestamp' | 'type'>,
): boolean => type === log.type && timestamp === log.timestamp;
