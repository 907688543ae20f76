/*
 * Groups past meals into sections and hands them to the shared recents list. The caller supplies
 * the meals, the loading state and the order; the store tells whether a search is on and whether a
 * meal is in progress. The first picks the words for an empty list, the second goes to each row
 * for its question.
 */
import { useMemo } from 'react';

import { groupAndSortLogsByDate, groupAndSortLogsByFrequency } from '@/data/foodItems/groupPastFoods';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';

import { AddItemsNotice } from '../AddItemsNotice';
import { RecentsList } from '../RecentsList';
import type { RecentTabSortMode } from '../RecentTabSortMode';
import { RecentLogListItem } from './RecentLogListItem';

interface RecentLogsProps {
  /** Newest first. */
  entriesWithFoodItems: FoodLogWithFoodItems[] | null;
  isLoading: boolean;
  /** They could not be loaded. */
  onTryAgain?: () => unknown;
  sortMode: RecentTabSortMode;
}

/**
 * Outside the component, so the list gets the same function on each render.
 */
const keyOf = ({ logId }: FoodLogWithFoodItems) => logId;

/** Past meals, by day or those eaten most often first. */
export function RecentLogs({
  entriesWithFoodItems: meals,
  isLoading,
  onTryAgain,
  sortMode,
}: RecentLogsProps) {
  // Selects a boolean and not the query, so going from 'ri' to 'ric' does not by itself render the
  // list again.
  const isSearching = useLoggingWithMacrosState((state) => state.searchQuery !== '');
  // A title alone is enough: a log named 'Lunch' without foods still counts as in progress.
  const hasMealInProgress = useLoggingWithMacrosState(
    ({ derived, logTitle }) => derived.logFoodItemsCount > 0 || !!logTitle,
  );
  // The order picks the grouping function, which is then called with the meals. Null, as before
  // loading, gives the same input as no meals.
  const sections = useMemo(
    () => (sortMode === 'date' ? groupAndSortLogsByDate : groupAndSortLogsByFrequency)(meals ?? []),
    [meals, sortMode],
  );
  return (
    <RecentsList
      ListEmptyComponent={
        isSearching ? (
          <AddItemsNotice
            message="No meals contain this search text."
            mode="recent"
            title="No matching meals"
          />
        ) : (
          <AddItemsNotice
            message="Your past meals will appear here as you log food."
            mode="recent"
            title="No meals"
          />
        )
      }
      isLoading={isLoading}
      onTryAgain={onTryAgain}
      keyExtractor={keyOf}
      loadingMessage="Loading meals..."
      renderItem={({ item }) => (
        <RecentLogListItem
          hideTime={sortMode === 'frequency'}
          log={item}
          shouldConfirmMerge={hasMealInProgress}
        />
      )}
      sections={sections}
    />
  );
}
