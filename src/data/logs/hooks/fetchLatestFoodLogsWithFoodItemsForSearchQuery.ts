import { databaseEntriesToUIEntries } from '@/data/entries/databaseEntryToUiEntry';
import { findEntriesByNoteAndTypes } from '@/data/logs/logQueries';
import { FOOD_HEALTH_LOG_TYPES } from '@/data/logs/logTypes';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { fetchFoodLogsWithFoodItems } from './fetchFoodLogsWithFoodItems';

const MOST_LOGS = 50;

/** The newest meals whose title or note holds each word of the query, with their items. */
export async function fetchLatestFoodLogsWithFoodItemsForSearchQuery(searchQuery: string) {
  const rows = await findEntriesByNoteAndTypes(searchQuery, FOOD_HEALTH_LOG_TYPES, MOST_LOGS)
    .fetch()
    .catch((error: unknown) => {
      sendErrorReport(error, 'fetchLatestFoodLogsWithFoodItemsForSearchQuery');
      return [];
    });
  return fetchFoodLogsWithFoodItems(databaseEntriesToUIEntries(rows));
}
