import { database } from '@/data/dbConfig/database';
import { type LogsModel, LogsSchema } from '@/data/dbConfig/LogsSchema';
import type { PaginatedLogsInRangeQuery } from '@/data/gql/graphql';
import { changesOf } from '@/lib/database/changesOf';
import { oneOf } from '@/lib/database/match';
import { insert, type Operation, update } from '@/lib/database/operations';
import { logger } from '@/lib/instrumentation/logger';

import { endedPushes } from './endedPushes';
import { getDebugLogTypesAndCounts } from './getDebugLogTypesAndCounts';
import { getLogsWithIds } from './logQueries';
import { getLogsBeingCreated, isLogOfNote, strikeOutCreations } from './logsBeingCreated';

export type HealthLog = PaginatedLogsInRangeQuery['paginatedLogsInRange']['logs'][number];

/** What a pull must remember from before its request. */
export const beginPull = () => ({ resets: database.resets, pushes: endedPushes.count() });

/** Stores pulled logs. What the member has changed since, or while the pull was on its way, stays as it is. */
export async function upsertLogsFromRawObject(
  logs: readonly HealthLog[],
  { resets, pushes }: ReturnType<typeof beginPull>,
): Promise<void> {
  if (!logs.length) return;
  const store = database.write(async (writer) => {
    const rows = await getLogsWithIds(logs.map(({ pubId }) => pubId)).fetch();
    const stored = new Map(rows.map((row) => [row.pubId, row]));
    const created = await findCreated(logs.filter(({ pubId }) => !stored.has(pubId)));
    const updates = logs.flatMap((log) => {
      const row = stored.get(log.pubId);
      if (!row || row.isPendingForSync || endedPushes.includesSince(pushes, row.id)) return [];
      const changes = changesOf<Partial<LogsModel>>(row, rowFromHealthLog(log));
      return changes ? [update(LogsSchema, row, { updatedAt: log.updatedAt, ...changes })] : [];
    });
    const newLogs = logs.filter(({ pubId }) => !stored.has(pubId) && !created.has(pubId));
    const inserts = newLogs.map((log) =>
      insert(LogsSchema, { id: log.pubId, createdAt: log.updatedAt, ...rowFromHealthLog(log) }),
    );
    logger.debug(`[upsertLogsFromRawObject] inserting: ${inserts.length} logs`, {
      byType: getDebugLogTypesAndCounts(newLogs),
    });
    logger.debug(`[upsertLogsFromRawObject] updating: ${updates.length} logs`);
    const struckOut = await strikeOutCreations([...created.values()].map(({ id }) => id));
    await writer.batch([...updates, ...created.values(), ...struckOut, ...inserts]);
  }, resets);
  await store.catch((error) => {
    logger.error('[upsertLogsFromRawObject] Error upserting logs', { error });
    throw error;
  });
}

/**
 * Finds logs that this phone has sent without getting an answer: their rows take the backend's ids. One that
 * the member has changed since keeps the changes, and waits for the next push.
 */
async function findCreated(logs: readonly HealthLog[]): Promise<Map<string, Operation>> {
  const found = new Map<string, Operation>();
  const notes = await getLogsBeingCreated();
  if (!notes.length) return found;
  const rowIds = notes.map(({ rowId }) => rowId);
  const rows = await database
    .query(LogsSchema)
    .where({ id: oneOf(rowIds) })
    .fetch();
  for (const log of logs) {
    const index = notes.findIndex((note) => isLogOfNote(note, log));
    const [note] = index < 0 ? [] : notes.splice(index, 1);
    const row = rows.find(({ id }) => id === note?.rowId);
    if (!row) continue;
    const isAsSent = row.updatedAt === note?.updatedAt;
    found.set(log.pubId, update(LogsSchema, row, isAsSent ? rowFromHealthLog(log) : { pubId: log.pubId }));
  }
  return found;
}

const rowFromHealthLog = ({ payload, connectedFeatureId, ...log }: HealthLog): Partial<LogsModel> => ({
  ...log,
  payload: payload ? JSON.stringify(payload) : null,
  connectedFeatureId: connectedFeatureId ? parseInt(connectedFeatureId, 10) : null,
  isImportedFromHealthApp: payload?.isImportedFromHealthApp ?? null,
  isPendingForSync: false,
  asyncAiDetectionBase64Image: null,
});
