import { addDays } from 'date-fns/addDays';
import { subDays } from 'date-fns/subDays';

import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { HealthLogType, LookupDirection } from '@/data/gql/enums';
import type { NewFoodLogInput } from '@/data/gql/graphql';
import { readPresentImageKeys } from '@/data/images/presentImageKeys';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { createMemberMap } from '@/lib/memberStore';
import { withTimeout } from '@/lib/promiseHelper';

import { updateMeal } from './changeMeal';
import { draftsOfSentMeals, findFreeTime } from './findOwnTimes';
import { createFoodLogWithMacrosMutation } from './graphql/CreateFoodLogWithMacros';
import { noteSentLogs } from './sentLogs';
import { syncLogsPerBatch } from './syncLogsPerBatch';

export interface NewMeal {
  meal: NewFoodLogInput;
  /** Names what the meal is written from. It stays the same when the member tries again, whatever they change. */
  draft: string;
}

interface SentMeal {
  meal: NewFoodLogInput;
  /** The backend's id, once the meal was found there. */
  logId?: string;
}

const SEARCH_MS = 10_000;

/** What was last sent from each draft and got no answer. */
const unanswered = createMemberMap<string, SentMeal>('unansweredMeals');

async function pullDayOf({ meal }: SentMeal): Promise<void> {
  const day = new Date(meal.log_timestamp);
  // For the backend it can be the day before or after: the phone may be in another time zone than it last told.
  await syncLogsPerBatch(LookupDirection.Backwards, subDays(day, 1), addDays(day, 1));
}

/** The backend's id of the meal, if a pull has brought it since it was sent: no other log here has its time. */
async function getPulledMealId({ meal }: SentMeal): Promise<string | undefined> {
  const { log_timestamp: timestamp, title } = meal;
  const imageKey = readPresentImageKeys()(meal.imageKey);
  const found = await database
    .query(LogsSchema)
    .where({ state: 'active', type: HealthLogType.FoodWithMacros, timestamp, imageKey })
    .fetch();
  return found.find((log) => !title || log.title === title)?.pubId; // the backend finds one for a meal without
}

/**
 * Gives the backend's id of a meal that was sent before. If it is not there it can still arrive, and would then be one
 * too many: a note tells it from the meal that is sent now, which takes another time.
 */
async function findOrReplaceSentMeal(draft: string, sent: SentMeal): Promise<string | undefined> {
  if (sent.logId) return sent.logId;
  await pullDayOf(sent);
  return database.write(async (writer) => {
    sent.logId = await getPulledMealId(sent);
    if (sent.logId) return sent.logId;
    const { log_timestamp: timestamp, title } = sent.meal;
    const note = { rowId: draft, updatedAt: 0, type: HealthLogType.FoodWithMacros, timestamp };
    await writer.batch([await noteSentLogs([{ ...note, title: title ?? undefined }])]);
    return undefined;
  });
}

/** Two meals of one moment could not be told apart. */
async function findOwnTime(draft: string, wanted: number): Promise<number> {
  const timestamp = await findFreeTime(wanted, { draft });
  draftsOfSentMeals.set(timestamp, draft);
  return timestamp;
}

/**
 * Saves a new meal on the backend. When only its answer is lost the meal may be there: then it is saved. If that
 * cannot be told the member hears of a failure and tries again, which changes the meal that is there and makes no
 * second one.
 */
export async function createMeal({ draft, meal: wanted }: NewMeal): Promise<void> {
  const isStillSignedIn = watchSignOut();
  const sentBefore = unanswered.get(draft);
  const logId = sentBefore && (await findOrReplaceSentMeal(draft, sentBefore));
  if (logId) {
    const { imageKey = null } = wanted;
    await updateMeal({ ...wanted, imageKey, logId });
  } else {
    const meal = { ...wanted, log_timestamp: await findOwnTime(draft, wanted.log_timestamp) };
    try {
      await createFoodLogWithMacrosMutation(meal);
    } catch (error) {
      if (!mayHaveWorked(error) || !isStillSignedIn()) throw error;
      const sent = { meal };
      unanswered.set(draft, sent);
      await withTimeout(pullDayOf(sent), SEARCH_MS, 'No answer').catch(() => {});
      if (!(await getPulledMealId(sent))) throw error;
    }
  }
  unanswered.delete(draft);
}
