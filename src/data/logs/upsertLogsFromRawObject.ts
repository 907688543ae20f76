import { database } from '@/data/dbConfig/database';
import { type LogsModel, LogsSchema } from '@/data/dbConfig/LogsSchema';
import type { PaginatedLogsInRangeQuery } from '@/data/gql/graphql';
import { readPresentImageKeys } from '@/data/images/presentImageKeys';
import { getSyncControlFlagAsNumber } from '@/data/syncControl/getSyncControlFlag';
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';
import { changesOf } from '@/lib/database/changesOf';
import { insert, type Operation, update } from '@/lib/database/operations';
import { logger } from '@/lib/instrumentation/logger';

import { noteChangedLogs } from './changedDays';
import { endedPushes, foundSaves, type RequestStart } from './endedPushes';
import { getDebugLogTypesAndCounts } from './getDebugLogTypesAndCounts';
import { getLogsWithIds } from './logQueries';
import { isOfflineRecord } from './offlineRecords';
import { getSentLogs, isLogAsSent, isUnheardSave, type SentLog } from './sentLogs';

export type HealthLog = PaginatedLogsInRangeQuery['paginatedLogsInRange']['logs'][number];

/** Stores pulled logs. What the member has changed since, or while the pull was on its way, stays as it is. */
export async function upsertLogsFromRawObject(
  logs: readonly HealthLog[],
  begun: RequestStart,
): Promise<void> {
  if (!logs.length) return;
  const store = database.write(async (writer) => {
    const rows = await getLogsWithIds(logs.map(({ pubId }) => pubId)).fetch();
    const stored = new Map(rows.map((row) => [row.pubId, row]));
    const sent = await getSentLogs();
    const rowFrom = rowMaker();
    const updates = logs.flatMap((log) => {
      const row = stored.get(log.pubId);
      if (!row || [endedPushes, foundSaves].some((changes) => changes.includesSince(begun, row.id)))
        return [];
      const isSave = sent.some((note) => isUnheardSave(note, row) && isLogAsSent(note, log));
      if (row.isPendingForSync && !isSave) return [];
      if (isOvertaken(row, log, sent)) return [update(LogsSchema, row, { isPendingForSync: true })];
      const changes = changesOf<Partial<LogsModel>>(row, rowFrom(log));
      if (!changes) return [];
      noteChangedLogs([row.timestamp, log.timestamp], log.updatedAt);
      // The row keeps the stamp that a note of it bears: another one would say that the member has changed it since.
      // That is so with a save of the editor.
      const isNoted = sent.some(({ rowId, updatedAt }) => rowId === row.id && updatedAt === row.updatedAt);
      const { updatedAt } = isNoted && !isSave ? row : log;
      if (isSave) foundSaves.add(row.id);
      return [update(LogsSchema, row, { ...changes, updatedAt })];
    });
    const newLogs = logs.filter(({ pubId }) => !stored.has(pubId));
    const inserts = await storeNewLogs(newLogs, sent, rowFrom);
    for (const { timestamp, updatedAt } of await withoutHistory(newLogs))
      noteChangedLogs([timestamp], updatedAt);
    logger.debug(`[upsertLogsFromRawObject] inserting: ${inserts.length} logs`, {
      byType: getDebugLogTypesAndCounts(newLogs),
    });
    logger.debug(`[upsertLogsFromRawObject] updating: ${updates.length} logs`);
    await writer.batch([...updates, ...inserts]);
  }, begun.resets);
  await store.catch((error) => {
    logger.error('[upsertLogsFromRawObject] Error upserting logs', { error });
    throw error;
  });
}

/** Days from before those that this phone knows come to it for the first time, which changes nothing in them. */
async function withoutHistory(logs: readonly HealthLog[]): Promise<HealthLog[]> {
  const knownFrom = await getSyncControlFlagAsNumber(SyncControlFlags.LOGS_FETCHED_FROM);
  return logs.filter(({ timestamp }) => timestamp >= knownFrom);
}

/** Whether an earlier change of this phone has reached the backend after a later one, which then goes out again. */
const isOvertaken = (row: LogsModel, log: HealthLog, sent: readonly SentLog[]) =>
  log.state === 'active' &&
  row.timestamp !== log.timestamp &&
  sent.some(
    (change) => change.pubId === log.pubId && change.updatedAt !== row.updatedAt && isLogAsSent(change, log),
  );

/**
 * A log that this phone has sent without getting an answer gives its row the backend's id. A row that the member has
 * changed since keeps the changes, and waits for the next push. If the log has come twice, or its row is gone, the
 * next push deletes it.
 */
async function storeNewLogs(
  logs: readonly HealthLog[],
  sent: readonly SentLog[],
  rowFrom: ReturnType<typeof rowMaker>,
): Promise<Operation[]> {
  const creations = sent.filter(({ pubId }) => !pubId);
  const rows = await database
    .query(LogsSchema)
    .withIds(creations.map(({ rowId }) => rowId))
    .fetch();
  const waiting = new Map(rows.filter(({ pubId }) => isOfflineRecord(pubId)).map((row) => [row.id, row]));
  return logs.map((log) => {
    const values = rowFrom(log);
    const creation = creations.find((one) => isLogAsSent(one, log));
    const row = creation && waiting.get(creation.rowId);
    if (row) {
      waiting.delete(row.id);
      return update(LogsSchema, row, row.updatedAt === creation.updatedAt ? values : { pubId: log.pubId });
    }
    const surplus = creation && log.state === 'active' && { state: 'deleted', isPendingForSync: true };
    return insert(LogsSchema, { id: log.pubId, createdAt: log.updatedAt, ...values, ...surplus });
  });
}

/** A log whose photo was filed under another key while it was on its way gets that one, for the next push to send. */
function rowMaker(): (log: HealthLog) => Partial<LogsModel> {
  const presentKeyOf = readPresentImageKeys();
  return ({ payload, connectedFeatureId, ...log }) => {
    const imageKey = presentKeyOf(log.imageKey);
    return {
      ...log,
      imageKey,
      payload: payload ? JSON.stringify(payload) : null,
      connectedFeatureId: connectedFeatureId ? parseInt(connectedFeatureId, 10) : null,
      isImportedFromHealthApp: payload?.isImportedFromHealthApp ?? null,
      isPendingForSync: log.state === 'active' && imageKey !== (log.imageKey ?? null),
      asyncAiDetectionBase64Image: null,
    };
  };
}
