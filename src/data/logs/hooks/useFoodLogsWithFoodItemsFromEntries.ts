/*
 * Gives the meals among a list of logs as a loading state that already holds what is known. A list
 * with new content replaces the stored one during the draw, and the effect then fetches the items.
 * An answer counts only while its list and attempt are still the latest.
 */
import { useCallback, useEffect, useState } from 'react';

import {
  dataFetchHasError,
  dataFetchIsLoading,
  type DataFetchState,
  dataFetchSucceededWithNoValue,
  dataFetchSucceededWithValue,
} from '@/data/dataFetchState';
import type { UiEntry } from '@/data/entries/UiEntry';
import { logger } from '@/lib/instrumentation/logger';

import { fetchFoodLogsWithFoodItems, foodLogsWithItems } from './fetchFoodLogsWithFoodItems';
import type { FoodLogWithFoodItems } from './FoodLogWithFoodItems';

type Entries = readonly UiEntry[] | null;
type Meals = DataFetchState<FoodLogWithFoodItems[]>;

/** The meals stand there at once, with the items that were known before. */
function whileLoading(entries: Entries, previous?: Meals): Meals {
  // An empty list has nothing to fetch and is done at once, with null as its value. Null entries
  // stay loading.
  if (entries && !entries.length) return dataFetchSucceededWithNoValue();
  return dataFetchIsLoading(withKnownItems(entries, previous));
}

const withKnownItems = (entries: Entries, previous?: Meals) =>
  foodLogsWithItems(
    entries ?? [],
    new Map(
      previous?.value
        ?.filter(({ areItemsMissing }) => !areItemsMissing)
        .map(({ items, logId }) => [logId, items]),
    ),
  );

/** Screens build their lists anew at each draw, mostly of the same entries. */
const hasEqualContent = (one: Entries, other: Entries) =>
  one?.length === other?.length &&
  (one?.every((entry, index) => entry === other?.[index]) || JSON.stringify(one) === JSON.stringify(other));

/** The meals among these logs with their items, which only the backend holds. */
export function useFoodLogsWithFoodItemsFromEntries(given: Entries): Meals & { refetch: () => void } {
  const [entries, setEntries] = useState(given);
  const [state, setState] = useState(() => whileLoading(given));
  const [attempt, setAttempt] = useState(0);

  // Setting state while drawing makes React draw again before anything is shown, so old meals
  // never appear under a new list. Without the comparison, every list built anew would start
  // another read.
  if (given !== entries && !hasEqualContent(given, entries)) {
    setEntries(given);
    setState(whileLoading(given, state));
  }

  useEffect(() => {
    if (!entries?.length) return;
    // Cleared by the cleanup below when the list or attempt changes or the screen goes, so a late
    // answer cannot overwrite a newer state.
    let isCurrent = true;
    fetchFoodLogsWithFoodItems(entries).then(
      (meals) => isCurrent && setState(dataFetchSucceededWithValue(meals)),
      (error) => {
        if (!isCurrent) return;
        logger.error('[useFoodLogsWithMacrosFromEntries] Error loading food items for logs', { error });
        const reason = error instanceof Error ? error.message : '';
        setState((previous) =>
          dataFetchHasError(
            `Error loading food items for logs: ${reason}`,
            withKnownItems(entries, previous),
          ),
        );
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [attempt, entries]);

  const refetch = useCallback(() => {
    setState((previous) => whileLoading(entries, previous));
    // The entries stay the same here, so only the raised number makes the effect run again.
    setAttempt((last) => last + 1);
  }, [entries]);
  return { ...state, refetch };
}
