import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { SCHEMA_VERSION } from '@/data/dbConfig/tables';
import { HealthLogType, LookupDirection } from '@/data/gql/enums';
import type { NewFoodLogInput } from '@/data/gql/graphql';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { createMemberMap } from '@/lib/memberStore';
import { withTimeout } from '@/lib/promiseHelper';

import { createFoodLogWithMacrosMutation } from './graphql/CreateFoodLogWithMacros';
import { syncLogsQuery } from './graphql/PaginatedLogsInRange';
import { updateFoodLogWithMacrosMutation } from './graphql/UpdateFoodLogWithMacros';
import { getSentLogs, noteSentLogs } from './sentLogs';

export interface NewMeal {
  meal: NewFoodLogInput;
  /** Names what the meal is written from. It stays the same when the member tries again, whatever they change. */
  draft: string;
}

interface SentMeal {
  meal: NewFoodLogInput;
  /** Other logs of the same moment. */
  knownIds: readonly string[];
  /** The backend's id, once the meal was found there. */
  logId?: string;
}

const SEARCH_MS = 10_000;

/** What was last sent from each draft and got no answer. */
const unanswered = createMemberMap<string, SentMeal>('unansweredMeals');

async function findSentMeal({ knownIds, meal }: SentMeal): Promise<string | undefined> {
  const day = new Date(meal.log_timestamp);
  const answer = await syncLogsQuery(day, day, LookupDirection.Backwards, SCHEMA_VERSION);
  const { imageKey = null, log_timestamp: timestamp, title } = meal;
  const found = answer.paginatedLogsInRange.logs.find(
    (log) =>
      log.state === 'active' &&
      log.type === HealthLogType.FoodWithMacros &&
      log.timestamp === timestamp &&
      (!title || log.title === title) && // the backend finds one for a meal without
      log.imageKey === imageKey &&
      !knownIds.includes(log.pubId),
  );
  return found?.pubId;
}

/**
 * What was sent before can still arrive, and would then be one too many: a note tells it from the meal that is sent
 * now, which takes another time.
 */
async function replaceSentMeal(draft: string, { meal }: SentMeal): Promise<void> {
  const sent = {
    rowId: draft,
    updatedAt: 0,
    type: HealthLogType.FoodWithMacros,
    timestamp: meal.log_timestamp,
  };
  const title = meal.title ?? undefined; // the backend finds one for a meal without
  await database.write(async (writer) => writer.batch([await noteSentLogs([{ ...sent, title }])]));
  unanswered.delete(draft);
}

async function findFreeTime(time: number): Promise<number> {
  const meals = (await getSentLogs()).filter(({ type }) => type === HealthLogType.FoodWithMacros);
  let free = time;
  while (meals.some(({ timestamp }) => timestamp === free)) free++;
  return free;
}

/**
 * Saves a new meal on the backend. When only its answer is lost the meal may be there: then it is saved. If that
 * cannot be told the member hears of a failure and tries again, which changes the meal that is there and makes no
 * second one.
 */
export async function createMeal({ draft, meal: wanted }: NewMeal): Promise<void> {
  const isStillSignedIn = watchSignOut();
  const sentBefore = unanswered.get(draft);
  const logId = sentBefore && (sentBefore.logId ??= await findSentMeal(sentBefore));
  if (sentBefore && !logId) await replaceSentMeal(draft, sentBefore);
  const meal = { ...wanted, log_timestamp: await findFreeTime(wanted.log_timestamp) };
  if (logId) await updateFoodLogWithMacrosMutation({ ...meal, logId });
  else {
    const known = await database.query(LogsSchema).where({ timestamp: meal.log_timestamp }).fetch();
    const sent = { meal, knownIds: known.map(({ pubId }) => pubId) };
    try {
      await createFoodLogWithMacrosMutation(meal);
    } catch (error) {
      if (!mayHaveWorked(error) || !isStillSignedIn()) throw error;
      unanswered.set(draft, sent);
      const isSaved = await withTimeout(findSentMeal(sent), SEARCH_MS, 'No answer').catch(() => undefined);
      if (!isSaved) throw error;
    }
  }
  unanswered.delete(draft);
}
