/*
 * Finds past meals from around the time of the meal in progress and offers their foods by
 * frequency. The hook loads the entries and joins them with their foods, and its result is what
 * the component takes as props, so the caller runs the hook and passes it on. The component then
 * chooses between a notice and the list.
 */
import { useMemo } from 'react';

import { useLatestEntriesForSearchQueryAndTypes } from '@/data/entries/useLatestEntriesForSearchQueryAndTypes';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { useFoodLogsWithFoodItemsFromEntries } from '@/data/logs/hooks/useFoodLogsWithFoodItemsFromEntries';
import { ONLY_LOGS_WITH_MACROS_LOG_TYPES } from '@/data/logs/logTypes';

import { AddItemsNotice } from '../AddItemsNotice';
import { RecentFoodItems } from '../RecentFoodItems';

const TWO_HOURS_MS = 2 * 60 * 60 * 1000;
const MOST_MEALS = 75;
const MOST_ITEMS = 30;

/** Meals that the member has had at about the time of this one. */
export function useMealsAroundThisTime() {
  const logTimestamp = useLoggingWithMacrosState((state) => state.logTimestamp);
  // A meal at 12:30 gives a window from 10:30 to 14:30. The memo keeps the same object until the
  // timestamp changes.
  const timeOfDayWindow = useMemo(
    () => ({ startTime: logTimestamp - TWO_HOURS_MS, endTime: logTimestamp + TWO_HOURS_MS }),
    [logTimestamp],
  );
  const entries = useLatestEntriesForSearchQueryAndTypes({
    types: ONLY_LOGS_WITH_MACROS_LOG_TYPES,
    limit: MOST_MEALS,
    timeOfDayWindow,
  });
  return useFoodLogsWithFoodItemsFromEntries(entries.value);
}

/** Before anything is typed: what the member often eats at this time. */
export function StartSearching({
  error,
  isLoading,
  refetch,
  value: meals,
}: ReturnType<typeof useMealsAroundThisTime>) {
  // Meals without any items do not count, nor does a value that is still undefined.
  const hasMeals = !!meals?.some(({ items }) => items.length);
  // An error does not end here but goes on to the list, which then gets refetch for another try.
  if (!isLoading && !hasMeals && !error)
    return (
      <AddItemsNotice
        message="Search for a food item to add to your meal"
        mode="search"
        title="Start searching"
      />
    );
  return (
    <RecentFoodItems
      entriesWithFoodItems={meals}
      frequencyLimit={MOST_ITEMS}
      headerTitle="Your frequent items around this time"
      isLoading={isLoading && !hasMeals}
      onTryAgain={error ? refetch : undefined}
      sortMode="frequency"
      usageType="text-search-mode"
    />
  );
}
