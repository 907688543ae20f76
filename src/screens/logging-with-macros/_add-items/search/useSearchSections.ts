/*
 * Turns the search state of the store into the sections of a list. The member's own groups come
 * first and stand only when they have hits. The database section follows once the query is long
 * enough, and it then has at least one row, since a placeholder tells the state of the search when
 * there are no hits.
 */
import { useMemo } from 'react';

import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import type { SearchResultGroup } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

/** Stands in the place of foods that are not there yet, or not at all. */
interface PlaceholderRow {
  id: 'loading-placeholder';
  name: string;
  isPlaceholder: true;
}

export type SearchRow = FoodItemResult | PlaceholderRow;

export interface SearchSection {
  type: SearchResultGroup['type'];
  title: string;
  data: SearchRow[];
  isProcessing?: boolean;
}

const SHORTEST_QUERY = 3;

/**
 * Tests for the presence of the key and not its value, so a food must not carry a property of this
 * name, even a false one.
 */
export const isPlaceholder = (row: SearchRow): row is PlaceholderRow => 'isPlaceholder' in row;

const placeholder = (name: string): PlaceholderRow => ({
  id: 'loading-placeholder',
  name,
  isPlaceholder: true,
});

/** What the search has found so far, the member's own foods first. */
export function useSearchSections(): SearchSection[] {
  const query = useLoggingWithMacrosState((state) => state.searchQuery);
  const results = useLoggingWithMacrosState((state) => state.searchResults);
  const isSearchingMeals = useLoggingWithMacrosState((state) => state.recentsSearchQueryIsProcessing);
  const isSearchingDatabase = useLoggingWithMacrosState((state) => state.providerSearchQueryIsProcessing);

  const hasFailed = useLoggingWithMacrosState((state) => state.providerSearchHasFailed);

  return useMemo(() => {
    // A group that is missing from the results counts as empty.
    const itemsOf = (wanted: SearchResultGroup['type']) =>
      results.find(({ type }) => type === wanted)?.items ?? [];
    const own: SearchSection[] = [
      {
        type: 'recent-items',
        title: 'Recently Logged Items',
        data: itemsOf('recent-items'),
        isProcessing: isSearchingMeals,
      },
      { type: 'custom-foods', title: 'Custom Foods/Recipes', data: itemsOf('custom-foods') },
    ];
    // A group without hits is dropped even while it is being searched, so its isProcessing shows
    // only beside foods already found.
    const sections = own.filter(({ data }) => data.length > 0);
    // Spaces at the ends do not count: ' ab ' has length 2 and stops here, 'egg' has 3 and goes on
    // to the database section.
    if (query.trim().length < SHORTEST_QUERY) return sections;
    const hits = itemsOf('food-db');
    const outcome = hasFailed ? 'The food database could not be reached' : 'No results found';
    // Hits go before any message, and a running search goes before an earlier failure: with
    // hasFailed and isSearchingDatabase both true the row says 'Searching...'.
    const data = hits.length ? hits : [placeholder(isSearchingDatabase ? 'Searching...' : outcome)];
    return [
      ...sections,
      { type: 'food-db', title: 'Food Database Results', data, isProcessing: isSearchingDatabase },
    ];
  }, [hasFailed, isSearchingDatabase, isSearchingMeals, query, results]);
}
