import { BackendError, type Refusal } from '@/data/backend/BackendError';
import { isAuthenticationError } from '@/data/backend/isAuthenticationError';
import { isFault, mayHaveWorked } from '@/data/backend/mayHaveWorked';
import { database } from '@/data/dbConfig/database';
import { type LogsModel, LogsSchema } from '@/data/dbConfig/LogsSchema';
import { HealthLogMachineState, HealthLogType } from '@/data/gql/enums';
import type { NewEntryInput } from '@/data/gql/graphql';
import { type Operation, remove, update } from '@/lib/database/operations';

import { endedPushes, type RequestStart } from './endedPushes';
import { getMetricStatsForLog } from './getMetricStatsForLog';
import { createAsyncFoodLogWithMacrosMutation } from './graphql/CreateAsyncFoodLogWithMacros';
import { addLogMutation } from './graphql/CreateLog';
import { deleteLogMutation } from './graphql/DeleteLog';
import { editLogMutation } from './graphql/UpdateLogs';
import { isOfflineRecord } from './offlineRecords';
import { quickMealFromRow, remoteEntryFromRow } from './remotePayload';
import { getSentLogs, isUnheardSave, type SentLog, strikeOutSentLog } from './sentLogs';

/** Sends the row's change. */
type Send = (sent: LogsModel, begun: RequestStart) => Promise<void>;

const failed = (sender: string, cause: unknown) =>
  new Error(`[${sender}] Dataset: logs => ${String(cause)}`, { cause: 'logs' });

/** Writes what the backend's answer means for the row, which the member can have changed since it was sent. */
const settle = (
  sent: LogsModel,
  { resets }: RequestStart,
  operationFor: (row: LogsModel, isAsSent: boolean, notes: readonly SentLog[]) => Operation | null,
  createdId?: string,
): Promise<void> =>
  database.write(async (writer) => {
    const [row] = await database.query(LogsSchema).where({ id: sent.id }).fetch();
    // A pull has given the row what an earlier request made. Its note stays, for this log is now the surplus one.
    if (createdId && row && !isOfflineRecord(row.pubId) && row.pubId !== createdId) return;
    const notes = await getSentLogs();
    const operation = row ? operationFor(row, row.updatedAt === sent.updatedAt, notes) : null;
    await writer.batch([...(operation ? [operation] : []), ...(await strikeOutSentLog(sent, notes))]);
    endedPushes.add(sent.id);
  }, resets);

/**
 * A change made since stays pending, for the next push to send. So does one that the meal's editor has saved meanwhile:
 * nobody knows which of the two the backend has done last.
 */
const markAsSent = (sent: LogsModel, begun: RequestStart, changes: Partial<LogsModel> = {}) =>
  settle(
    sent,
    begun,
    (row, isAsSent, notes) => {
      // A pull may have found a save of the editor, and laid it over the change that was just on its way.
      const isChanged = !isAsSent && (row.isPendingForSync || row.timestamp !== sent.timestamp);
      const isPendingForSync = endedPushes.includesSince(begun, row.id) || isChanged;
      // With another stamp the row would pass for newer than a save of the editor that can still arrive.
      const stamp = isAsSent &&
        notes.some((note) => isUnheardSave(note, row)) && { updatedAt: row.updatedAt };
      return update(LogsSchema, row, { ...changes, ...stamp, isPendingForSync });
    },
    changes.pubId,
  );

/** A failure reaches the caller under the sender's name. What the backend has refused is answered, too. */
const sendAs =
  (sender: string, send: Send): Send =>
  async (sent, begun) => {
    try {
      await send(sent, begun);
    } catch (error) {
      if (!mayHaveWorked(error)) await settle(sent, begun, () => null);
      throw failed(sender, error);
    }
  };

export const deleteRemoteAndLocalLog = sendAs('deleteRemoteAndLocalLog', async (sent, begun) => {
  if (isOfflineRecord(sent.pubId)) return settle(sent, begun, (row) => remove(LogsSchema, row));
  const { deleteEntry } = await deleteLogMutation(sent.pubId);
  if (!deleteEntry) throw new Error(`Error deleting log ${sent.id}, ${sent.pubId}`);
  await markAsSent(sent, begun);
});

export const updateRemoteAndLocalLog = sendAs('updateRemoteAndLocalLog', async (sent, begun) => {
  await editLogMutation({ id: sent.pubId, ...(await measuredEntryFromRow(sent)) });
  await markAsSent(sent, begun);
});

const CREATION = 'createRemoteLogAndMarkLocalAsNotPendingForSync';

export const createRemoteLog = sendAs(CREATION, async (sent, begun) => {
  try {
    const pubId = sent.isAsyncAiDetectionLog ? await createQuickMeal(sent) : await createLog(sent);
    if (!pubId) throw new Error(`Error creating remote log ${sent.id} ${sent.pubId}`);
    await markAsSent(sent, begun, { pubId, asyncAiDetectionBase64Image: null });
  } catch (error) {
    const errors = (error instanceof BackendError && error.response?.errors) || [];
    if (!errors.some(isRefusedMeal)) throw error;
    await keepWithoutAnalysis(sent, begun);
  }
});

const createLog = async (row: LogsModel) =>
  (await addLogMutation(await measuredEntryFromRow(row))).newEntry?.id;

/** The entry with what the phone measured meanwhile. What was known before stays when that cannot be read. */
async function measuredEntryFromRow(row: LogsModel): Promise<NewEntryInput> {
  const end = row.endTimestamp ? new Date(row.endTimestamp) : null;
  const metricStats = await getMetricStatsForLog(row.id, row.type, new Date(row.timestamp), end);
  return remoteEntryFromRow(row, metricStats && { metricStats });
}

const createQuickMeal = async (row: LogsModel) =>
  (await createAsyncFoodLogWithMacrosMutation(quickMealFromRow(row))).asyncNewHealthLogFoodWithMacros
    ?.healthLogId;

type AnswerError = Refusal['errors'][number];

const isRefusedMeal = (error: AnswerError) =>
  !!error.path?.includes('asyncNewHealthLogFoodWithMacros') &&
  !isFault(error) &&
  !isAuthenticationError(error) &&
  error.extensions?.code !== 'APP_VERSION_NOT_SUPPORTED';

/**
 * AI will never analyse this meal. What the member has entered stays, as a meal without foods, which this push still sends.
 * If they have changed it since, the next one tries the analysis once more.
 */
const keepWithoutAnalysis: Send = (sent, begun) =>
  settle(sent, begun, (row, isAsSent) => {
    if (!isAsSent) return null;
    const { asyncAiDetectionMealDescription: description } = row;
    return update(LogsSchema, row, {
      type: HealthLogType.Food,
      title: description,
      note: description,
      machineState: HealthLogMachineState.Complete,
      isAsyncAiDetectionLog: false,
      asyncAiDetectionMealDescription: null,
      asyncAiDetectionBase64Image: null,
    });
  });
