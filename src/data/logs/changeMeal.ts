import { subDays } from 'date-fns/subDays';

import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { database } from '@/data/dbConfig/database';
import { type LogsModel, LogsSchema } from '@/data/dbConfig/LogsSchema';
import { SCHEMA_VERSION } from '@/data/dbConfig/tables';
import { LookupDirection } from '@/data/gql/enums';
import type { UpdateFoodLogInput } from '@/data/gql/graphql';
import { update } from '@/lib/database/operations';

import { beginRequest, endedPushes, type RequestStart } from './endedPushes';
import { findOwnTimes } from './findOwnTimes';
import { deleteFoodLogWithMacrosMutation } from './graphql/DeleteFoodLogWithMacros';
import { syncLogsQuery } from './graphql/PaginatedLogsInRange';
import { updateFoodLogWithMacrosMutation } from './graphql/UpdateFoodLogWithMacros';
import type { HealthLogPayload } from './HealthLogPayload';
import { getLogByPubId } from './logQueries';
import { markLogAsDeleted } from './LogsWriter';
import { isOfflineRecord } from './offlineRecords';
import { getSentLogs, noteSentLogs, sentLogFromRow, strikeOutSentLog } from './sentLogs';
import { stringToJson } from './stringToJson';

type Changes = Partial<Pick<LogsModel, 'imageKey' | 'state' | 'timestamp' | 'title'>>;

/**
 * Lays what the backend has accepted over the meal's row, also over an older change that was waiting there. What the
 * member has changed since the request began stays, and goes out with the next push.
 */
async function settle(
  before: LogsModel,
  accepted: Changes,
  begun: RequestStart,
  userEditedTitle?: boolean | null,
): Promise<void> {
  await database.write(async (writer) => {
    const [row] = await database.query(LogsSchema).where({ id: before.id }).fetch();
    if (!row) return;
    const hasPushEnded = endedPushes.includesSince(begun, row.id);
    const isNewer = (key: keyof Changes) =>
      (row.isPendingForSync || hasPushEnded) && row[key] !== before[key] && row[key] !== accepted[key];
    const newer = (Object.keys(accepted) as (keyof Changes)[]).filter(isNewer);
    const changes = { ...accepted, ...Object.fromEntries(newer.map((key) => [key, row[key]])) };
    const payload = { ...stringToJson<HealthLogPayload>(row.payload), userEditedTitle };
    const settled = {
      ...changes,
      ...(userEditedTitle !== undefined && { payload: JSON.stringify(payload) }),
      // A push that has ended meanwhile can have reached the backend last.
      isPendingForSync: newer.length > 0 || hasPushEnded,
    };
    await writer.batch([update(LogsSchema, row, settled)]);
    endedPushes.add(row.id);
  }, begun.resets);
}

/** The log as the backend has it, if that has changed in these hours, whatever its day. */
async function readChangedLog(pubId: string) {
  const now = new Date();
  const answer = await syncLogsQuery(subDays(now, 1), now, LookupDirection.Forwards, SCHEMA_VERSION);
  return answer.paginatedLogsInRange.logs.find((log) => log.pubId === pubId);
}

/** Saves a changed meal with all its items on the backend. Without an `imageKey` it keeps its photo. */
export async function updateMeal({ logId, ...meal }: UpdateFoodLogInput): Promise<void> {
  const begun = beginRequest();
  const { accepted, sent, stored } = await database.write(async (writer) => {
    const stored = await getLogByPubId(logId);
    if (!stored || isOfflineRecord(stored.pubId))
      throw new Error(`The backend does not know the log ${logId}`);
    // Not even the row has this time, though it may differ by a millisecond only: so it tells whether the save has worked.
    const { timestamp } = await findOwnTimes({ timestamp: meal.log_timestamp }, stored);
    const { imageKey = stored.imageKey, title = null } = meal;
    const accepted = { state: stored.state, timestamp, title, imageKey };
    const sent = { ...stored, ...accepted };
    await writer.batch([await noteSentLogs([sentLogFromRow(sent)])]);
    return { accepted, sent, stored };
  });
  const strikeOut = () =>
    database.write(
      async (writer) => writer.batch(await strikeOutSentLog(sent, await getSentLogs())),
      begun.resets,
    );
  const { imageKey, timestamp: log_timestamp } = accepted;
  const save = () =>
    updateFoodLogWithMacrosMutation({ ...meal, logId: stored.pubId, log_timestamp, imageKey });
  try {
    await writeOrFind(save, async () => (await readChangedLog(stored.pubId))?.timestamp === log_timestamp);
  } catch (error) {
    if (!mayHaveWorked(error)) await strikeOut();
    throw error;
  }
  await settle(stored, accepted, begun, meal.userEditedTitle);
  await strikeOut();
}

/** A meal that the backend does not know yet is deleted on the phone alone. */
export async function deleteMeal(id: string): Promise<void> {
  const begun = beginRequest();
  const stored = await getLogByPubId(id);
  const pubId = stored?.pubId ?? id;
  if (isOfflineRecord(pubId)) return markLogAsDeleted(id);
  await writeOrFind(
    () => deleteFoodLogWithMacrosMutation(pubId),
    async () => (await readChangedLog(pubId))?.state === 'deleted',
  );
  if (stored) await settle(stored, { state: 'deleted' }, begun);
}
