/*
 * Computes the values that follow from the logging state, such as totals, counts and flags,
 * through getters that call get() when they are read. Nothing derived is stored, except that the
 * two macro totals remember their last result. The checks for changes and for a stale title
 * compare the open meal with existingData.
 */
import isEqual from 'fast-deep-equal';

import { withoutPlaceholderTitle } from '@/data/entries/addMealTitle';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';

import type { LoggingWithMacrosDerived, LoggingWithMacrosState, MealItem } from './LoggingWithMacrosState';
import type { GetLoggingState } from './LoggingWithMacrosStore';

/** Screens that select the totals must get the same object until the items change. */
function createTotals() {
  let last: { items: readonly MealItem[]; macros: ReturnType<typeof getTotalMacros> } | undefined;
  return (items: readonly MealItem[]) => {
    // Lists are compared by reference, so a change has to put a new array into the state. An item
    // altered in place would leave the old total standing.
    if (last?.items !== items) last = { items, macros: getTotalMacros(items.map(({ macros }) => macros)) };
    return last.macros;
  };
}

/**
 * Without an existing meal there is nothing to differ from. An empty title counts as null, and a
 * newly chosen photo is a change by itself, even while the image key is still the same.
 */
function existingHasChanges(state: LoggingWithMacrosState): boolean {
  const { existingData, logFoodItems, logImageKey, logTimestamp, logTitle, selectedLogImage } = state;
  if (!existingData) return false;
  const { items, log } = existingData;
  return (
    log.imageKey !== logImageKey ||
    !!selectedLogImage ||
    withoutPlaceholderTitle(log.title) !== (logTitle || null) ||
    log.timestamp !== logTimestamp ||
    !isEqual(items, logFoodItems)
  );
}

/**
 * The array from map is a new one, so sorting it does not reorder the meal.
 */
const sortedNames = (items: readonly MealItem[]) => items.map(({ name }) => name).sort();

/**
 * True only for a title that still equals the stored one and is not marked 'ai', while the foods
 * have changed. Their order does not matter, but their number does: 'Egg' twice against 'Egg' once
 * counts as different.
 */
function titleMayBeOutdated({
  existingData,
  logFoodItems,
  logTitle,
  logTitleProvenance,
}: LoggingWithMacrosState): boolean {
  if (!existingData || logTitleProvenance === 'ai' || !logTitle) return false;
  if (withoutPlaceholderTitle(existingData.log.title) !== logTitle) return false;
  return !isEqual(sortedNames(existingData.items), sortedNames(logFoodItems));
}

/** One object for good: each value is worked out when it is read. */
export function createDerived(get: GetLoggingState): LoggingWithMacrosDerived {
  // Each cache remembers a single list. With one shared cache the two totals would push each other
  // out, and alternating reads would get new objects each time.
  const totals = createTotals();
  const originalTotals = createTotals();
  return {
    get mode() {
      return get().existingData ? 'existing' : 'new';
    },
    get logFoodItemsCount() {
      return get().logFoodItems.length;
    },
    get logMacros() {
      return totals(get().logFoodItems);
    },
    get originalLogMacros() {
      const { existingData } = get();
      return existingData && originalTotals(existingData.items);
    },
    get logDateStr() {
      return formatDate(get().logTimestamp);
    },
    get isViewingItemDetails() {
      const { focusedLogFoodItem, focusedRecipeFormItem } = get();
      return !!(focusedLogFoodItem ?? focusedRecipeFormItem);
    },
    get hasCustomFoodItems() {
      return get().usersCustomFoodItems.length > 0;
    },
    get hasRecipes() {
      return get().usersRecipes.length > 0;
    },
    get hasUnanalyzedAiMealDescription() {
      return get().aiDescribeMealDescription.trim() !== '';
    },
    get hasUnanalyzedAiPhoto() {
      return !!get().aiImageDetectSelectedImage;
    },
    get existingHasChanges() {
      return existingHasChanges(get());
    },
    get titleMayBeOutdated() {
      return titleMayBeOutdated(get());
    },
  };
}
