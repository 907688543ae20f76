/*
 * Turns past meals into sections of single foods and hands them to the list, each food drawn as a
 * choice that can be opened or added. The meals are first filtered by the store's search query,
 * then grouped by date or by frequency, depending on sortMode. usageType changes nothing in the
 * grouping: it sets only the source and the names that go along when a food is opened or added.
 */
import { useMemo } from 'react';

import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import {
  getFoodItemsInSectionByDate,
  getFoodItemsInSectionByFrequency,
} from '@/data/foodItems/groupPastFoods';
import { filterFoodLogsWithFoodItemsForSearchQueryGroupedByTimestamp } from '@/data/foodItems/searchPastFoodItems';
import { FoodItemSourceType } from '@/data/gql/enums';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';

import { AddItemsNotice } from './AddItemsNotice';
import { FoodItemChoice } from './FoodItemChoice';
import { RecentsList } from './RecentsList';
import type { RecentTabSortMode } from './RecentTabSortMode';

interface RecentFoodItemsProps {
  /** Newest first. */
  entriesWithFoodItems: FoodLogWithFoodItems[] | null;
  isLoading: boolean;
  /** They could not be loaded. */
  onTryAgain?: () => unknown;
  sortMode: RecentTabSortMode;
  /** Stands over every section in place of its own title. */
  headerTitle?: string;
  /**
   * Has an effect only when sorting by frequency.
   */
  frequencyLimit?: number;
  usageType: 'recents-mode' | 'text-search-mode';
}

/**
 * Keyed by sort mode, and used only in recents mode.
 */
const PLUS_BUTTONS = {
  date: 'recently-logged-food-item-plus-button',
  frequency: 'frequently-logged-food-item-plus-button',
};

/**
 * In recents mode the plus button's name follows the sort mode. The suggestions in text search
 * have one fixed set, whatever the sorting.
 */
const usageFor = (usageType: RecentFoodItemsProps['usageType'], sortMode: RecentTabSortMode) =>
  usageType === 'recents-mode'
    ? {
        source: FoodItemSourceType.RecentFoods,
        navSource: 'recentFoodItemSelection',
        feature: PLUS_BUTTONS[sortMode],
      }
    : {
        source: FoodItemSourceType.TimeOfDayBasedSuggestions,
        navSource: 'timeBasedFrequentlyLoggedFoodItemSuggestion',
        feature: 'time-based-frequently-logged-food-item-suggestion-plus-button',
      };

/**
 * Takes the first id that is there: without a publicId, an id of 'a7' gives 'a7', and with
 * neither, the food at index 2 gets '2'. Such a key belongs to the place and not to the food, so
 * it changes when the order does.
 */
const keyOf = ({ id, publicId }: FoodItemResult, index: number) => publicId ?? id ?? String(index);

/** Single foods of past meals, by day or those eaten most often first. */
export function RecentFoodItems({
  entriesWithFoodItems,
  frequencyLimit,
  headerTitle,
  isLoading,
  onTryAgain,
  sortMode,
  usageType,
}: RecentFoodItemsProps) {
  const searchQuery = useLoggingWithMacrosState((state) => state.searchQuery);
  // Memoized because filtering and grouping go through all the meals. Meals that are null count as
  // none, so the result is still a valid list of sections.
  const sections = useMemo(() => {
    const meals = filterFoodLogsWithFoodItemsForSearchQueryGroupedByTimestamp(
      entriesWithFoodItems ?? [],
      searchQuery,
    );
    // Grouping by date needs the meals whole. Counting how often a food was eaten needs all foods
    // in one row, so the meals are flattened first.
    if (sortMode === 'date') return getFoodItemsInSectionByDate(meals, headerTitle);
    const items = meals.flatMap((meal) => meal.items);
    return getFoodItemsInSectionByFrequency(items, headerTitle, frequencyLimit);
  }, [entriesWithFoodItems, frequencyLimit, headerTitle, searchQuery, sortMode]);
  // A new object on each render, but it is spread into plain strings, so the memo of
  // FoodItemChoice still holds.
  const usage = usageFor(usageType, sortMode);

  // An empty list has two reasons, and the query tells them apart: with one, nothing matched it,
  // and without one there are no past foods to show.
  return (
    <RecentsList
      ListEmptyComponent={
        searchQuery ? (
          <AddItemsNotice
            message="No foods match this search text."
            mode="recent"
            title="No matching food items"
          />
        ) : (
          <AddItemsNotice
            message="Your past food items will appear here as you log meals."
            mode="recent"
            title="No food items"
          />
        )
      }
      isLoading={isLoading}
      onTryAgain={onTryAgain}
      keyExtractor={keyOf}
      loadingMessage={
        sortMode === 'date' ? 'Loading recently logged foods...' : 'Loading frequently logged foods...'
      }
      renderItem={({ item }) => <FoodItemChoice {...usage} item={item} />}
      sections={sections}
    />
  );
}
