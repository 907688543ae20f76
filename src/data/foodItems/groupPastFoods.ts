/*
 * Turns past foods and meals into headed sections, either one for each day or a single one with
 * the most repeated entries first. Nothing here sorts by time: days and rows keep the order in
 * which they arrive, so the caller has to pass them in the order to be shown. For the frequency
 * lists a text key decides what counts as the same food or meal.
 */
import { NutrientsProvider } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { displayableRelativeDate, getYearAwareWeekdayMonthDayFormat } from '@/lib/dateHelper/dateTexts';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';

import type { FoodItemResult } from './FoodItemResult';
import type { PastFoodItems } from './searchPastFoodItems';

/** A part of a list, with its heading. */
export interface Section<T> {
  title: string;
  data: T[];
}

const dayLabel = (timestamp: number) =>
  displayableRelativeDate(timestamp, getYearAwareWeekdayMonthDayFormat(timestamp));

/**
 * The day label is the key, so groups of one day share a section even if others stand between
 * them.
 */
function groupByDay<G extends { timestamp: number }, T>(groups: readonly G[], rowsOf: (group: G) => T[]) {
  const days = new Map<string, T[]>();
  for (const group of groups) {
    const label = dayLabel(group.timestamp);
    days.set(label, [...(days.get(label) ?? []), ...rowsOf(group)]);
  }
  return [...days].map(([title, data]): Section<T> => ({ title, data }));
}

export const groupAndSortLogsByDate = (
  logs: readonly FoodLogWithFoodItems[],
): Section<FoodLogWithFoodItems>[] => groupByDay(logs, (log) => [log]);

/** One section for each day, each with the given title if there is one. */
export const getFoodItemsInSectionByDate = (
  groups: readonly PastFoodItems[],
  title?: string,
): Section<FoodItemResult>[] =>
  groupByDay(groups, ({ items }) => items).map((section) => ({ ...section, title: title ?? section.title }));

/** The first of each group of equals, those that come most often at the head. */
function byFrequency<T>(all: readonly T[], keyOf: (one: T) => string): T[] {
  const groups = new Map<string, { first: T; count: number }>();
  for (const one of all) {
    const key = keyOf(one);
    const group = groups.get(key) ?? { first: one, count: 0 };
    // The group keeps the entry that was met first and only its count grows.
    groups.set(key, { ...group, count: group.count + 1 });
  }
  // Ties stay in order of first appearance: A, B, B, C gives B, A, C.
  return [...groups.values()].sort((a, b) => b.count - a.count).map(({ first }) => first);
}

const sameName = (name = '') => name.toLocaleLowerCase().trim();

/**
 * Two servings of different size count as different foods. A macro that is undefined and one that
 * is null give the same key, since both become null in a JSON array.
 */
const itemKey = ({ macros, name, provider, providerId, serving }: FoodItemResult) =>
  JSON.stringify([
    [macros.calories, macros.protein, macros.fat, macros.carbs],
    sameName(name),
    provider,
    // An analysis names the same food anew each time.
    provider === NutrientsProvider.OpenAi || providerId,
    [serving.massGrams, serving.quantity, serving.unit],
  ]);

/**
 * An empty list gives no section at all, so no heading stands over nothing.
 */
const inOneSection = <T>(data: T[], title = 'Most frequent'): Section<T>[] =>
  data.length ? [{ title, data }] : [];

/**
 * The limit cuts after the ranking and counts distinct foods; without one all are kept.
 */
export const getFoodItemsInSectionByFrequency = (
  items: readonly FoodItemResult[],
  title?: string,
  limit?: number,
): Section<FoodItemResult>[] => inOneSection(byFrequency(items, itemKey).slice(0, limit), title);

/** Only photographed meals count as the same one. */
const logKey = ({ entry, items, logId }: FoodLogWithFoodItems) =>
  entry.imageKey
    ? JSON.stringify([
        sameName(entry.title),
        items.length,
        getTotalMacros(items.map(({ macros }) => macros)).calories,
        items
          .map(({ displayName, name }) => displayName ?? name)
          .sort()
          .join(''),
      ])
    : logId;

/**
 * A meal without an image has its own `logId` as key, so it is not merged with a similar one and
 * ranks behind photographed meals that recur.
 */
export const groupAndSortLogsByFrequency = (
  logs: readonly FoodLogWithFoodItems[],
): Section<FoodLogWithFoodItems>[] => inOneSection(byFrequency(logs, logKey));
