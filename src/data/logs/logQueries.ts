import { database } from '@/data/dbConfig/database';
import { type LogsModel, LogsSchema } from '@/data/dbConfig/LogsSchema';
import type { HealthLogMachineState } from '@/data/gql/enums';
import { asPattern, between, like, oneOf } from '@/lib/database/match';
import { getFirstOrNull } from '@/lib/getFirstOrNull';
import { tracer } from '@/lib/instrumentation/tracer';

import { FOOD_HEALTH_LOG_TYPES } from './logTypes';
import { queryConditionToExcludeOfflineLogsOrZones } from './offlineRecords';

const logs = database.query(LogsSchema);
const activeLogs = logs.where({ state: 'active' });
const sentLogs = logs.where(queryConditionToExcludeOfflineLogsOrZones);

/**
 * The log in any state, by its id or by the "temp-" id that it had before the backend gave it one: its row
 * keeps that as its own id. So a screen that was opened with the old id still finds its log.
 */
export const getLogByPubIdQuery = (pubId: string) => logs.whereAny({ pubId }, { id: pubId }).take(1);

export const getLogByPubId = async (pubId: string): Promise<LogsModel | null> =>
  getFirstOrNull(await getLogByPubIdQuery(pubId).fetch());

/** In any state. */
export const getLogsWithIds = (pubIds: readonly string[]) => logs.where({ pubId: oneOf(pubIds) });

/** Logs with a change that the backend has not accepted yet, deleted ones among them. */
export const getPendingForSyncLogs = () => logs.where({ isPendingForSync: true }).fetch();

/** Active logs that the backend knows and has in this state. */
export const getSentLogsInMachineState = (machineState: HealthLogMachineState) =>
  sentLogs.where({ state: 'active', machineState });

/** Active logs of the types, newest first. Both ends belong to the range. */
export const findEntriesByTypesAndRangeQuery = (types: readonly string[], from: number, to: number) =>
  activeLogs.where({ type: oneOf(types), timestamp: between(from, to) }).sortBy('timestamp', 'desc');

export const findEntriesByTypesAndRange = (types: readonly string[], from: number, to: number) =>
  findEntriesByTypesAndRangeQuery(types, from, to).fetch();

/** Active logs, newest first, whose title or note holds each word of the text. */
export function findEntriesByNoteAndTypes(text: string | null, types: readonly string[], limit = 30) {
  const words = text?.split(' ').filter(Boolean) ?? [];
  const found = words
    .map((word) => like(`%${asPattern(word)}%`))
    .reduce((query, holds) => query.whereAny({ note: holds }, { title: holds }), activeLogs);
  return found
    .where({ type: oneOf(types) })
    .sortBy('timestamp', 'desc')
    .take(limit);
}

const first = async (query: typeof logs) => getFirstOrNull(await query.take(1).fetch());

export const getMostRecentLogRecordByUpdatedAt = () => first(sentLogs.sortBy('updatedAt', 'desc'));

export const getOldestLogRecordByUpdatedAt = () => first(sentLogs.sortBy('updatedAt'));

export const getOldestFoodLogRecordByCreatedAt = () =>
  first(sentLogs.where({ type: oneOf(FOOD_HEALTH_LOG_TYPES) }).sortBy('createdAt'));

export const getMostRecentWaterIntakeFromHealthAppByTimestamp = () =>
  first(
    activeLogs.where({ type: 'WATER_INTAKE', isImportedFromHealthApp: true }).sortBy('timestamp', 'desc'),
  );

export const countLogs = tracer.wrap('countLogs', () => logs.count());
