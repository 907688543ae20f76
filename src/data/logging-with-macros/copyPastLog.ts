/*
 * Turns stored foods into items of the logging state and appends them to the meal or the recipe
 * form that is open. A copy first makes sure that the past meal's foods are known, reading them if
 * they are not, then checks that the same target is still open, and only then changes the state.
 * The whole copy is handed to expectItem, so a save that starts meanwhile waits for it.
 */
import { withoutPlaceholderTitle } from '@/data/entries/addMealTitle';
import { mapBackendFoodItemToUIFoodItem } from '@/data/foodItems/mapBackendFoodItemToUIFoodItem';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { FoodItemSourceType } from '@/data/gql/enums';
import type { BackendFoodItem, FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { successHaptic } from '@/lib/haptics';
import { showNotice } from '@/lib/notices';

import { hasItems, type MissingItems, readItemsOf, tellOfMissingItems } from './createMissingItems';
import type { MealActions } from './LoggingWithMacrosActions';
import type { ItemList, MealItem } from './LoggingWithMacrosState';
import type { SetLoggingState } from './LoggingWithMacrosStore';

/**
 * The mapper works on a deep clone, so that nothing done to the new items reaches those of the
 * stored log.
 */
export const itemsOf = (items: readonly BackendFoodItem[], isForDifferentLog: boolean): MealItem[] =>
  structuredClone(items).map((backendFoodItem) =>
    mapBackendFoodItemToUIFoodItem({ backendFoodItem, isForDifferentLog }),
  );

/** Adds the foods of a saved meal to the open one, or to a recipe. */
export function createCopyPastLog(
  set: SetLoggingState,
  missingItems: MissingItems,
): MealActions['copyPastLog'] {
  function copyIntoRecipe(items: MealItem[]): void {
    set(({ recipeFormIngredients }) => ({
      recipeFormIngredients: [...recipeFormIngredients, ...items],
      recipeIngredientSelectionOverlayIsVisible: false,
    }));
    successHaptic();
    posthogCaptureMacroTrackingEvent('Recipe Ingredient Added from Past Log');
  }

  async function copyPastMeal(list: ItemList, log: FoodLogWithFoodItems): Promise<void> {
    // Taken before the first await, as it compares with the meal that is open at this moment.
    const isWanted = missingItems.followOpenMeal(list);
    const known = hasItems(log)
      ? log.items
      : await missingItems.showWait(readItemsOf(log)).catch((error: unknown) => {
          if (isWanted()) tellOfMissingItems();
          throw error;
        });
    if (!isWanted()) return;
    const items = itemsOf(known, true);
    // What was eaten is still being found out, or never was. The meal has no more than its title and photo.
    if (!items.length) showNotice({ text1: 'This meal has no foods to copy.', position: 'top' });
    // A recipe takes foods only. A meal goes on even without foods, for the sake of the title and
    // the photo.
    if (list === 'recipeFormIngredients') return items.length ? copyIntoRecipe(items) : undefined;
    const pastTitle = withoutPlaceholderTitle(log.entry.title);
    // Titles are joined: 'Lunch' and 'Soup' give 'Lunch, Soup', and two blank ones give null. Once
    // a past title is mixed in, an 'ai' title becomes 'unknown', so title regeneration, which
    // replaces only 'ai' titles, leaves it alone.
    set(({ logFoodItems, logImageKey, logTitle, logTitleProvenance }) => ({
      logFoodItems: [...logFoodItems, ...items],
      logTitle: [logTitle?.trim(), pastTitle].filter(Boolean).join(', ') || null,
      logTitleProvenance: pastTitle && logTitleProvenance !== 'member' ? 'unknown' : logTitleProvenance,
      logImageKey: log.entry.imageKey ?? logImageKey,
      isReviewingLog: true,
    }));
    successHaptic();
    for (const { name } of items)
      posthogCaptureMacroTrackingEvent('Food Item Added to Log', {
        itemName: name,
        source: FoodItemSourceType.RecentFoods,
        feature: 'copy-past-log',
      });
    posthogCaptureMacroTrackingEvent('Existing Log Copied');
  }

  return (list, log) => missingItems.expectItem(copyPastMeal(list, log));
}
