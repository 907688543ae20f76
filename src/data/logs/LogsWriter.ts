import { database } from '@/data/dbConfig/database';
import { type LogsModel, LogsSchema } from '@/data/dbConfig/LogsSchema';
import { deleteUnusedTemporaryZones, findZoneForLogOrCreateATemporaryOne } from '@/data/zones/temporaryZones';
import type { Writer } from '@/lib/database/Database';
import { insert, update } from '@/lib/database/operations';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { findOwnTimes, hasSameTimes } from './findOwnTimes';
import type { HealthLogPayload } from './HealthLogPayload';
import { getLogByPubId } from './logQueries';
import { healthLogTypeAffectsZones } from './logTypes';
import type { AsyncAiDetectionRequest, LogWriteProps } from './LogWriteProps';
import { createOfflineIds, isOfflineRecord } from './offlineRecords';
import { offlineRowFromProps, rowFromProps } from './rowFromProps';
import { stringToJson } from './stringToJson';

/** Saves a new log on the phone, for the next push to send. For `resetsBefore` see `Database.write`. */
export async function createLogAndMarkItAsPending(
  props: LogWriteProps,
  aiRequest?: AsyncAiDetectionRequest,
  resetsBefore?: number,
): Promise<void> {
  const row = { ...offlineRowFromProps(props, aiRequest), ...createOfflineIds(), isPendingForSync: true };
  await database.write(async (writer) => {
    const log = { ...row, ...(await findOwnTimes(row)) };
    await writer.batch([insert(LogsSchema, log)]);
    await updateTemporaryZones(writer, log);
  }, resetsBefore);
}

/**
 * Changes a log on the phone, for the next push to send. What is not handed over is cleared or starts anew, so
 * an edit that keeps something takes it from the stored log. Gives the log as it was before.
 */
export const editLogAndMarkItAsPending = (
  pubId: string,
  edit: LogWriteProps | ((stored: LogsModel) => LogWriteProps),
  aiRequest?: AsyncAiDetectionRequest,
): Promise<LogsModel> =>
  changeLog('editLogAndMarkItAsPending', pubId, (stored) => {
    const props = typeof edit === 'function' ? edit(stored) : edit;
    return (isOfflineRecord(stored.pubId) ? offlineRowFromProps : rowFromProps)(props, aiRequest);
  });

/** Moves a log. All else stays, also what the AI is to analyse, but for the heart rate of the old time. */
export const changeLogTimeAndMarkItAsPending = (
  pubId: string,
  times: Pick<LogsModel, 'timestamp'> & Partial<Pick<LogsModel, 'endTimestamp'>>,
): Promise<LogsModel> =>
  changeLog('changeLogTimeAndMarkItAsPending', pubId, (stored) => {
    if (hasSameTimes(stored, { ...stored, ...times })) return times;
    const { metricStats: _, ...payload } = stringToJson<HealthLogPayload>(stored.payload) ?? {};
    return { ...times, payload: JSON.stringify(payload) };
  });

const changeLog = (
  caller: string,
  pubId: string,
  changesOf: (stored: LogsModel) => Partial<LogsModel>,
): Promise<LogsModel> =>
  database.write(async (writer) => {
    const stored = await getLogByPubId(pubId);
    if (!stored) throw new Error(`[${caller}] Log with pubId ${pubId} not found`);
    const wanted = changesOf(stored);
    const times = await findOwnTimes({ ...stored, ...wanted }, stored);
    const changes = { ...wanted, ...times, isPendingForSync: true };
    await writer.batch([update(LogsSchema, stored, changes)]);
    await updateTemporaryZones(writer, { ...stored, ...changes });
    return stored;
  });

/** Hides a log at once. The next push tells the backend. */
export async function markLogAsDeleted(pubId: string): Promise<void> {
  await changeLog('markLogAsDeleted', pubId, () => ({ state: 'deleted' }));
}

/**
 * In the log's own turn, so that nobody waits for another one or sees the log without its zone. The log is stored by
 * now. A failure here is reported and not thrown: the member would save the log again.
 */
async function updateTemporaryZones(writer: Writer, log: Partial<LogsModel>): Promise<void> {
  try {
    if (log.state === 'active' && log.timestamp && healthLogTypeAffectsZones(log.type))
      await findZoneForLogOrCreateATemporaryOne(writer, log.timestamp);
    await deleteUnusedTemporaryZones(writer);
  } catch (error) {
    sendErrorReport(error, 'updateTemporaryZones');
  }
}
