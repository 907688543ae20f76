/*
 * Searches the foods of past meals by name. Matching items become new items for another meal, with
 * fresh ids. One search gives a flat list with each name once, the other keeps the meals and their
 * times and leaves out meals without a match.
 */
import type { BackendFoodItem, FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';

import type { FoodItemResult } from './FoodItemResult';
import { mapBackendFoodItemToUIFoodItem } from './mapBackendFoodItemToUIFoodItem';

const QUOTES_AND_DASHES = /['‘’ʼ`´"“”«»\u2010-\u2015-]/g;
const PUNCTUATION = /[,.()[\]{}/\\&+!?:;]/g;

/**
 * Quotes and dashes go without leaving a space, so "O'Brien" becomes 'obrien'. Spaces are joined
 * last, because removing '&' from 'mac & cheese' leaves two in a row.
 */
const normalize = (text: string) =>
  text.toLowerCase().replace(QUOTES_AND_DASHES, '').replace(PUNCTUATION, '').replace(/\s+/g, ' ').trim();

/** Every word of the query must stand somewhere in the item's name, in any order. */
function matching(query: string) {
  // An empty query gives one empty word, which is part of every name, so everything matches.
  const words = normalize(query).split(' ');
  return (item: BackendFoodItem) => {
    const name = normalize(item.displayName ?? item.name);
    return words.every((word) => name.includes(word));
  };
}

const toNewItem = (backendFoodItem: BackendFoodItem) =>
  mapBackendFoodItemToUIFoodItem({ backendFoodItem, isForDifferentLog: true });

/** The items that match, one for each name. */
export function filterFoodItemsForSearchQuery(
  logs: readonly FoodLogWithFoodItems[],
  query: string,
  limit?: number,
): FoodItemResult[] {
  const byName = new Map<string, FoodItemResult>();
  const found = logs.flatMap(({ items }) => items).filter(matching(query));
  // The first item of a name stays, and the Map keeps the order in which names were found.
  for (const item of found.map(toNewItem)) if (!byName.has(item.name)) byName.set(item.name, item);
  // A limit of 0 means no limit, like undefined.
  return [...byName.values()].slice(0, limit || undefined);
}

export interface PastFoodItems {
  timestamp: number;
  items: FoodItemResult[];
}

/** The items that match, meal by meal. */
export function filterFoodLogsWithFoodItemsForSearchQueryGroupedByTimestamp(
  logs: readonly FoodLogWithFoodItems[],
  query: string,
): PastFoodItems[] {
  const matches = matching(query);
  return logs
    .map(({ items, timestamp }) => ({ timestamp, items: items.filter(matches).map(toNewItem) }))
    .filter(({ items }) => items.length > 0);
}
