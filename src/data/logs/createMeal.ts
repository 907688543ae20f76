import { differenceInMinutes } from 'date-fns/differenceInMinutes';

import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { SCHEMA_VERSION } from '@/data/dbConfig/tables';
import { HealthLogType, LookupDirection } from '@/data/gql/enums';
import type { NewFoodLogInput } from '@/data/gql/graphql';
import { registerMemberData } from '@/lib/memberData';

import { createFoodLogWithMacrosMutation } from './graphql/CreateFoodLogWithMacros';
import { syncLogsQuery } from './graphql/PaginatedLogsInRange';
import { updateFoodLogWithMacrosMutation } from './graphql/UpdateFoodLogWithMacros';
import { isLogOfNote } from './logsBeingCreated';

interface SentMeal {
  meal: NewFoodLogInput;
  /** Other logs of the same moment. */
  knownIds: readonly string[];
}

/** The last meal that was sent without an answer. */
let unanswered: SentMeal | undefined;
registerMemberData('createMeal', () => (unanswered = undefined));

const MINUTES_BETWEEN_TRIES = 10;

/** The foods can have been changed since, and a suggested meal takes the time of each press. */
function isTriedAgain({ meal: sent }: SentMeal, meal: NewFoodLogInput): boolean {
  const minutes = Math.abs(differenceInMinutes(sent.log_timestamp, meal.log_timestamp));
  const names = sent.items.map(({ name }) => name);
  return minutes < MINUTES_BETWEEN_TRIES && meal.items.some(({ name }) => names.includes(name));
}

async function findSentMeal({ knownIds, meal }: SentMeal): Promise<string | undefined> {
  const day = new Date(meal.log_timestamp);
  const answer = await syncLogsQuery(day, day, LookupDirection.Backwards, SCHEMA_VERSION);
  const note = {
    type: HealthLogType.FoodWithMacros,
    timestamp: meal.log_timestamp,
    title: meal.title ?? undefined, // the backend finds one for a meal without
    imageKey: meal.imageKey,
  };
  const logs = answer.paginatedLogsInRange.logs.filter(({ pubId }) => !knownIds.includes(pubId));
  return logs.find((log) => isLogOfNote(note, log))?.pubId;
}

/**
 * Saves a new meal on the backend. When its answer is lost the member hears of a failure and tries again, though
 * the meal may be there: then that one is changed to what the member has by now, and there is no second one.
 */
export async function createMeal(meal: NewFoodLogInput): Promise<void> {
  const logId = unanswered && isTriedAgain(unanswered, meal) && (await findSentMeal(unanswered));
  if (logId) await updateFoodLogWithMacrosMutation({ ...meal, logId });
  else {
    const known = await database.query(LogsSchema).where({ timestamp: meal.log_timestamp }).fetch();
    try {
      await createFoodLogWithMacrosMutation(meal);
    } catch (error) {
      if (mayHaveWorked(error)) unanswered = { meal, knownIds: known.map(({ pubId }) => pubId) };
      throw error;
    }
  }
  unanswered = undefined;
}
