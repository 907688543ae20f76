/*
 * Reads, creates, changes and deletes food logs, with their items and titles. The resolvers shape
 * the input into log content and leave the writing to the shared log functions. Items are rebuilt
 * on each write, and their ids are checked against those the log already has.
 */
import { randomUUID } from 'node:crypto';

import type { LogRecord } from '../sample/logRecord';
import type { BackendFoodItem, FoodLogItemInput, Resolvers } from '../types';
import { changeLog, createLog, deleteLog } from '../writeLogs';

/** An item that the meal has keeps its id. One whose id it does not know is new. */
const storedItems = (
  logId: string,
  items: readonly FoodLogItemInput[],
  known: readonly BackendFoodItem[] = [],
) =>
  items.map(({ foodItemId, nutritionixMetadata, passioMetadata, ...item }): BackendFoodItem => {
    // Creating passes no known items, so an id sent by the app is replaced there by a new one.
    const isKnown = known.some((stored) => stored.foodItemId === foodItemId);
    return {
      ...item,
      logId,
      foodItemId: foodItemId && isKnown ? foodItemId : randomUUID(),
      metadata: passioMetadata ?? nutritionixMetadata ?? null,
    };
  });

/**
 * "Oatmeal", "Berries" and "Milk" become "Oatmeal, Berries and milk". A single name keeps its
 * case, and no names give null.
 */
function titleFor(names: readonly string[]): string | null {
  if (names.length < 2) return names[0] ?? null;
  return `${names.slice(0, -1).join(', ')} and ${names.at(-1)?.toLowerCase()}`;
}

/**
 * A title of mere spaces is trimmed to nothing and gives way to the names of the items.
 */
const titleOf = ({ items, title }: { items: readonly FoodLogItemInput[]; title?: string | null }) =>
  title?.trim() || titleFor(items.map(({ name }) => name));

const find = (logs: readonly LogRecord[], id: string) => logs.find(({ pubId }) => pubId === id);

export const foods: Resolvers = {
  Query: {
    getFoodItemsForLogs: (_, { logIds }, { history }) =>
      history()
        .activeLogs()
        .filter(({ pubId }) => logIds.includes(pubId))
        .flatMap((log) => log.foods),
  },
  Mutation: {
    newFoodEntryWithMacros(_, { input }, asker) {
      const { imageKey, items, log_timestamp: timestamp, userEditedTitle } = input;
      const content = { timestamp, imageKey, title: titleOf(input), payload: { userEditedTitle } };
      // Items carry the id of their log, which exists only once createLog hands it over; hence the
      // function.
      createLog(asker, { ...content, type: 'FOOD_WITH_MACROS' }, (logId) => ({
        foods: storedItems(logId, items),
      }));
      return true;
    },
    updateFoodEntryWithMacros(_, { input }, asker) {
      const { imageKey, items, log_timestamp: timestamp, logId, userEditedTitle } = input;
      // Must be looked up before the change, while the log still holds its earlier items. If the
      // log is not found, the items all get new ids.
      const known = find(asker.history().logs(), logId)?.foods;
      const content = { timestamp, imageKey, title: titleOf(input), payload: { userEditedTitle } };
      changeLog(asker, logId, { ...content, foods: storedItems(logId, items, known) });
      return true;
    },
    deleteFoodEntryWithMacros: (_, { id }, asker) => deleteLog(asker, id),
    suggestFoodLogTitle: (_, { foodItemNames }) => titleFor(foodItemNames),
  },
};
