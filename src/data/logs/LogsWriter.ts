import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { deleteUnusedTemporaryZones, findZoneForLogOrCreateATemporaryOne } from '@/data/zones/temporaryZones';
import { insert, update } from '@/lib/database/operations';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { getLogByPubId } from './logQueries';
import { healthLogTypeAffectsZones } from './logTypes';
import type { AsyncAiDetectionRequest, LogWriteProps } from './LogWriteProps';
import { createOfflineIds, isOfflineRecord } from './offlineRecords';
import { offlineRowFromProps, rowFromProps } from './rowFromProps';

/** Saves a new log on the phone, for the next push to send. */
export async function createLogAndMarkItAsPending(
  props: LogWriteProps,
  aiRequest?: AsyncAiDetectionRequest,
): Promise<void> {
  const log = { ...offlineRowFromProps(props, aiRequest), ...createOfflineIds(), isPendingForSync: true };
  await database.write((writer) => writer.batch([insert(LogsSchema, log)]));
  await updateTemporaryZones(log);
}

/** Changes a log on the phone, for the next push to send. What is not handed over is cleared or starts anew. */
export async function editLogAndMarkItAsPending(
  pubId: string,
  props: LogWriteProps,
  aiRequest?: AsyncAiDetectionRequest,
): Promise<void> {
  const log = await database.write(async (writer) => {
    const row = await getLogByPubId(pubId);
    if (!row) throw new Error(`[editLogAndMarkItAsPending] Log with pubId ${pubId} not found`);
    const toRow = isOfflineRecord(row.pubId) ? offlineRowFromProps : rowFromProps;
    const changes = { ...toRow(props, aiRequest), isPendingForSync: true };
    await writer.batch([update(LogsSchema, row, changes)]);
    return { ...row, ...changes };
  });
  await updateTemporaryZones(log);
}

/** Hides a log at once. The next push tells the backend. */
export async function markLogAsDeleted(pubId: string): Promise<void> {
  await database.write(async (writer) => {
    const row = await getLogByPubId(pubId);
    if (!row) throw new Error(`[markLogAsDeleted] Log with pubId ${pubId} not found`);
    await writer.batch([update(LogsSchema, row, { state: 'deleted', isPendingForSync: true })]);
  });
  await updateTemporaryZones();
}

/** The log is stored by now. A failure here is reported and not thrown: the member would save the log again. */
async function updateTemporaryZones(log?: { type?: string; timestamp?: number }): Promise<void> {
  try {
    if (log?.timestamp && healthLogTypeAffectsZones(log.type))
      await findZoneForLogOrCreateATemporaryOne(log.timestamp);
    await deleteUnusedTemporaryZones();
  } catch (error) {
    sendErrorReport(error, 'updateTemporaryZones');
  }
}
