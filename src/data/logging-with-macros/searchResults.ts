/*
 * Puts the search results together from three sources: the member's own foods and recipes, matched
 * here on every call, and the recent items and database hits, which the caller hands in once it
 * has them. A source that has not answered keeps its group from the state, so one answer does not
 * wipe out another.
 */
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { getRankedSearchResultsBasedOnQuery } from '@/data/foodItems/getRankedSearchResultsBasedOnQuery';
import { mapUserFoodItemToFoodItemResult, mapUserRecipeToFoodItemResult } from '@/data/foodItems/userFoods';

import type { LoggingWithMacrosPanelState, SearchResultGroup } from './LoggingWithMacrosState';

/** The member's own foods and recipes whose names hold the query. */
function findUserFoods(
  query: string,
  { usersCustomFoodItems, usersRecipes }: LoggingWithMacrosPanelState,
): FoodItemResult[] {
  // Both sides are trimmed and lower-cased, so " EGG" finds "Scrambled eggs".
  const wanted = query.trim().toLowerCase();
  const isMatch = ({ displayName }: { displayName: string }) =>
    displayName.trim().toLowerCase().includes(wanted);
  return getRankedSearchResultsBasedOnQuery(query, [
    ...usersCustomFoodItems.filter(isMatch).map(mapUserFoodItemToFoodItemResult),
    ...usersRecipes.filter(isMatch).map(mapUserRecipeToFoodItemResult),
  ]);
}

/** The groups in their order, whichever answer comes first. What is not given anew stays from the last results. */
export function buildSearchResults(
  query: string,
  state: LoggingWithMacrosPanelState,
  found: { recentItems?: FoodItemResult[]; hits?: FoodItemResult[] },
): SearchResultGroup[] {
  // Empty groups are filtered out below, so a type can be absent here and then counts as empty.
  const last = (wanted: SearchResultGroup['type']) =>
    state.searchResults.find(({ type }) => type === wanted)?.items ?? [];
  // Only a missing answer falls back to the last one. An empty list that is handed in clears its
  // group.
  const groups: SearchResultGroup[] = [
    { type: 'recent-items', items: found.recentItems ?? last('recent-items') },
    { type: 'custom-foods', items: findUserFoods(query, state) },
    { type: 'food-db', items: found.hits ?? last('food-db') },
  ];
  return groups.filter(({ items }) => items.length > 0);
}
