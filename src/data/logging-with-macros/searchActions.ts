/*
 * Searches for foods while the member types and writes the results to the store in groups. A query
 * that is long enough shows matches among the member's own foods at once; after a pause, past
 * meals and the food database are asked side by side, and each adds its group when it answers. The
 * timer, the request and the search number belong to the module, so a new query, a clearing or a
 * reset of the meal stops the search before it. The barcode actions join the same object.
 */
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { mapNutritionixInstantSearchResultsToFoodItemResults } from '@/data/foodItems/nutritionixFoods';
import { filterFoodItemsForSearchQuery } from '@/data/foodItems/searchPastFoodItems';
import { fetchLatestFoodLogsWithFoodItemsForSearchQuery } from '@/data/logs/hooks/fetchLatestFoodLogsWithFoodItemsForSearchQuery';
import { nutritionixClient } from '@/lib/food-database/nutritionixClient';
import { logger } from '@/lib/instrumentation/logger';
import {
  PERFORMANCE_MARK,
  PERFORMANCE_MEASUREMENT,
  performanceMark,
  performanceMeasure,
} from '@/lib/instrumentation/performanceHelper';
import { tracer } from '@/lib/instrumentation/tracer';
import { registerMemberData } from '@/lib/memberData';

import { createBarcodeActions } from './barcodeActions';
import type { SearchActions } from './LoggingWithMacrosActions';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';
import { buildSearchResults } from './searchResults';

const SHORTEST_QUERY = 3;
/** The food database is asked when the member pauses, not for every letter. */
const PAUSE_MS = 1000;
const SETTLED_MS = 3000;
const MOST_RECENT_ITEMS = 5;
const NAME = '[useLoggingWithMacrosState.performManualSearchForQuery]';
/**
 * Spread into the store with each new query, so old results and flags go in the same write. Its
 * arrays are shared by those writes and must be replaced, never changed in place.
 */
const NOTHING_FOUND = {
  searchResults: [],
  searchSuggestions: [],
  recentsSearchQueryIsProcessing: false,
  providerSearchQueryIsProcessing: false,
  providerSearchHasFailed: false,
};

/** Each search has a number. What comes back for an earlier one is dropped. */
let generation = 0;
let pending: ReturnType<typeof setTimeout> | undefined;
let request: AbortController | undefined;

/** Stops the search that is scheduled or runs: it must not write any more. */
export function cancelSearch(): void {
  clearTimeout(pending);
  request?.abort();
  // Aborting is not enough, because the search of past meals gets no signal. Only the new number
  // keeps its late answer out of the store.
  generation++;
}
registerMemberData('mealSearch', cancelSearch);

const fetchPastMeals = tracer.wrap(
  'fetchLatestFoodLogsWithFoodItemsForSearchQuery',
  fetchLatestFoodLogsWithFoodItemsForSearchQuery,
);
const fetchHits = tracer.wrap('performManualSearchForQuery', (query: string, signal: AbortSignal) =>
  nutritionixClient.getInstantSearchResults(query, { signal }),
);

export function createSearchActions(set: SetLoggingState, get: GetLoggingState): SearchActions {
  async function searchPastMeals(query: string, isWanted: () => boolean): Promise<void> {
    try {
      const meals = await fetchPastMeals(query);
      const recentItems = filterFoodItemsForSearchQuery(meals, query, MOST_RECENT_ITEMS);
      // The function form of set merges with the state of this very moment. With a state read
      // before the await, hits that arrived meanwhile would be lost.
      if (isWanted()) set((state) => ({ searchResults: buildSearchResults(query, state, { recentItems }) }));
    } catch (error) {
      if (isWanted()) logger.error(`${NAME} Error fetching latest food log items`, { error });
    }
    // Reached after an error too, so the flag cannot hang. A dropped search leaves it alone, as it
    // may belong to a newer one by now.
    if (isWanted()) set({ recentsSearchQueryIsProcessing: false });
  }

  async function searchFoodDatabase(query: string, signal: AbortSignal, isWanted: () => boolean) {
    try {
      const hits = mapNutritionixInstantSearchResultsToFoodItemResults(await fetchHits(query, signal));
      if (isWanted()) set((state) => ({ searchResults: buildSearchResults(query, state, { hits }) }));
    } catch (error) {
      // An aborted request ends here as well: cancelSearch has raised the number by then, so the
      // abort is not shown as a failure.
      if (!isWanted()) return;
      logger.error(`${NAME} Error fetching provider search results`, { error });
      set({ providerSearchHasFailed: true });
    }
    if (isWanted()) set({ providerSearchQueryIsProcessing: false });
  }

  async function search(query: string, signal: AbortSignal): Promise<void> {
    const started = generation;
    // The number alone would not do: updateSearchQuery changes the text without raising it, and
    // results for the old text must not appear under the new one.
    const isWanted = () => generation === started && get().searchQuery === query;
    set({ recentsSearchQueryIsProcessing: true, providerSearchQueryIsProcessing: true });
    // Both searches catch their own errors, so one that fails does not cut the other short. The
    // measurement follows the slower one and, as the mark is set when the query comes in, includes
    // the pause.
    await Promise.all([searchPastMeals(query, isWanted), searchFoodDatabase(query, signal, isWanted)]);
    performanceMeasure(
      PERFORMANCE_MEASUREMENT.LOGGING_PERFORM_MANUAL_SEARCH_FOR_QUERY,
      PERFORMANCE_MARK.LOGGING_PERFORM_MANUAL_SEARCH_FOR_QUERY,
    );
  }

  function captureOnceSettled(query: string): void {
    // This timer is not cancelled by a new query; it compares instead. After 'ric' and, a second
    // later, 'rice', the first timer finds another query and stays silent.
    setTimeout(() => {
      if (get().searchQuery === query)
        posthogCaptureMacroTrackingEvent('Search Query Changed', { query, nutritionixIsProvider: true });
    }, SETTLED_MS);
  }

  return {
    updateSearchQuery: (searchQuery) => set({ searchQuery }),

    performManualSearchForQuery(query) {
      cancelSearch();
      // A short query is still stored, so the text stays what the member typed while the results
      // of the longer one disappear.
      if (query.length < SHORTEST_QUERY) return set({ ...NOTHING_FOUND, searchQuery: query });
      // Old results are emptied in the state handed to buildSearchResults, or groups of the
      // previous query would carry over. The flag for the food database is up during the pause
      // already; the one for past meals follows when the search starts.
      set((state) => ({
        ...NOTHING_FOUND,
        searchQuery: query,
        // The member's own foods are at hand, so nobody has to wait for them.
        searchResults: buildSearchResults(query, { ...state, searchResults: [] }, {}),
        providerSearchQueryIsProcessing: true,
      }));
      performanceMark(PERFORMANCE_MARK.LOGGING_PERFORM_MANUAL_SEARCH_FOR_QUERY);
      captureOnceSettled(query);
      // Each query needs a new controller, since an aborted one stays aborted. The signal is taken
      // now, so the scheduled search keeps its own even after request has been replaced.
      const { signal } = (request = new AbortController());
      pending = setTimeout(() => void search(query, signal), PAUSE_MS);
    },

    clearManualSearchResults() {
      cancelSearch();
      set({ ...NOTHING_FOUND, searchQuery: '' });
    },

    ...createBarcodeActions(set, get),
  };
}
