import { databaseEntriesToUIEntries } from '@/data/entries/databaseEntryToUiEntry';
import { findEntriesByNoteAndTypes } from '@/data/logs/logQueries';
import { FOOD_HEALTH_LOG_TYPES } from '@/data/logs/logTypes';
import { unitedNewestFirst } from '@/data/logs/unitedNewestFirst';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { fetchFoodLogsWithFoodItems } from './fetchFoodLogsWithFoodItems';

const MOST_LOGS = 50;

/**
 * The meals in which to look for a food, with their items: the newest, whatever they are called, and the newest whose
 * title or note holds each word of the query.
 */
export async function fetchLatestFoodLogsWithFoodItemsForSearchQuery(searchQuery: string) {
  const find = (words: string | null) =>
    findEntriesByNoteAndTypes(words, FOOD_HEALTH_LOG_TYPES, MOST_LOGS).fetch();
  const rows = await Promise.all([find(null), find(searchQuery)]).catch((error: unknown) => {
    sendErrorReport(error, 'fetchLatestFoodLogsWithFoodItemsForSearchQuery');
    return [];
  });
  return fetchFoodLogsWithFoodItems(databaseEntriesToUIEntries(unitedNewestFirst(...rows)));
}
