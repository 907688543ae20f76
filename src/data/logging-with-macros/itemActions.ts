/*
 * Adds, edits, removes and duplicates the items of a meal or a recipe, and opens and closes their
 * details. Items that the search returned only in part are completed first, under a wait that
 * covers the screen. Since the member can move on during any such wait, each action that awaits
 * notes the open meal beforehand and drops its result if that has changed. Additions also pass
 * through expectItem, which lets a save wait for them.
 */
import { createClientId } from '@/data/foodItems/createClientId';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { FoodItemSourceType } from '@/data/gql/enums';
import { errorHaptic, successHaptic } from '@/lib/haptics';
import { logger } from '@/lib/instrumentation/logger';
import { showNotice } from '@/lib/notices';
import { delay } from '@/lib/promiseHelper';
import type { LogInputMode } from '@/navigation/core/logInputModes';

import { completeFoodItem, getCompleteFood, isPartialItem } from './completeFoodItem';
import type { MissingItems } from './createMissingItems';
import type { ItemActions } from './LoggingWithMacrosActions';
import { FOCUS, type ItemList, type MealItem } from './LoggingWithMacrosState';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';

/** The list first loses the replaced item, and then shows the new one at its end. */
const REPLACEMENT_MS = 100;

const SOURCES: Record<LogInputMode, FoodItemSourceType> = {
  barcode: FoodItemSourceType.Barcode,
  recent: FoodItemSourceType.RecentFoods,
  customFoods: FoodItemSourceType.MyFoods,
  search: FoodItemSourceType.TextSearch,
  aiDescribe: FoodItemSourceType.AiDescribe,
  imageDetect: FoodItemSourceType.Image,
};

/** What tells of an item that is added in that mode. */
export const getAddItemSource = (mode: LogInputMode): FoodItemSourceType => SOURCES[mode];

/**
 * Each addition gets a deep copy and a fresh id, so the same food can be in a meal twice and be
 * edited or removed separately.
 */
const asNewItem = (item: FoodItemResult, source: FoodItemSourceType): MealItem => ({
  ...structuredClone(item),
  id: createClientId(),
  source,
});

/**
 * The line brings the closing bracket of the log prefix with it, as in 'addFoodItem] Error
 * fetching…'.
 */
function reportIncompleteItem(line: string, error: unknown, text1: string): void {
  logger.error(`[useLoggingWithMacrosState.${line}`, { error });
  showNotice({ type: 'error', text1 });
  errorHaptic();
}

export function createItemActions(
  set: SetLoggingState,
  get: GetLoggingState,
  missingItems: MissingItems,
): ItemActions {
  function addToMeal(items: MealItem[], feature: string): void {
    set(({ logFoodItems }) => ({ logFoodItems: [...logFoodItems, ...items], searchQuery: '' }));
    for (const { name, source } of items)
      posthogCaptureMacroTrackingEvent('Food Item Added to Log', { itemName: name, source, feature });
    successHaptic();
  }

  // Without an item to replace, add runs at once, before this function returns its promise.
  // Otherwise the old item goes first and add follows after the delay, if the meal is still the
  // same.
  async function replace(
    itemId: string | null | undefined,
    isWanted: () => boolean,
    add: () => void,
  ): Promise<void> {
    if (!itemId) return add();
    set(({ logFoodItems }) => ({ logFoodItems: logFoodItems.filter(({ id }) => id !== itemId) }));
    await delay(REPLACEMENT_MS);
    if (isWanted()) add();
  }

  // Results of the other modes stay, so that the member can go on picking from them.
  function clearResultsAfterSearch(): void {
    if (get().selectedAddItemsMode === 'search') get().clearManualSearchResults();
  }

  // Puts a copy into the details, so that changes there leave the list alone until they are saved.
  // An item from the list keeps its id, by which editFoodItem finds it again; one without an id
  // gets a new one.
  function focus(list: ItemList, item: FoodItemResult, replacesItemId?: string | null): void {
    const focused = { ...structuredClone(item), id: item.id ?? createClientId() };
    // An undefined replacesItemId is written as well, and so overwrites one left from earlier
    // details.
    if (list === 'recipeFormIngredients') set({ focusedRecipeFormItem: focused });
    else set({ focusedLogFoodItem: focused, focusedLogFoodItemReplacesItemId: replacesItemId });
  }

  /** Adds nothing that is not whole. After a failure, of which the member has heard, the meal is as it was. */
  const addItem: ItemActions['addFoodItem'] = async (list, item, feature, { replacesItemId } = {}) => {
    // The modes are read before anything is awaited, because the member may switch to another one
    // while the food is looked up, and the source must tell where it was picked.
    const { recipeIngredientAddItemsMode, selectedAddItemsMode } = get();
    const isForRecipe = list === 'recipeFormIngredients';
    const isWanted = missingItems.followOpenMeal(list);
    const source = getAddItemSource(isForRecipe ? recipeIngredientAddItemsMode : selectedAddItemsMode);
    let added = asNewItem(item, source);
    // The new id and source are already set here and survive, because completeFoodItem carries
    // both over.
    if (isPartialItem(added))
      try {
        added = await missingItems.showWait(completeFoodItem(added));
      } catch (error) {
        // The member has left this meal or recipe, so a failure no longer concerns them.
        if (!isWanted()) return;
        const text = 'Error getting the complete food item. Please try again.';
        reportIncompleteItem('addFoodItem] Error fetching full nutritionix food item', error, text);
        // Thrown on although it was reported, so that a save waiting on this item ends instead of
        // storing the meal without it.
        throw error;
      }
    if (!isWanted()) return;
    // Not awaited yet: the search results are cleared right away and not only after the pause of a
    // replacement.
    const adding = replace(replacesItemId, isWanted, () => {
      if (!isForRecipe) return addToMeal([added], feature);
      get().addItemToRecipe(added);
      successHaptic();
    });
    clearResultsAfterSearch();
    await adding;
  };

  /** Of several foods those that are whole come in, but they replace another one only together. */
  const addItems: ItemActions['addMultipleFoodItems'] = async (items, feature, { replacesItemId } = {}) => {
    const source = getAddItemSource(get().selectedAddItemsMode);
    const isWanted = missingItems.followOpenMeal('logFoodItems');
    const partial = items.filter(isPartialItem);
    // Whole foods are put before completed ones, whatever the order in which they were picked: a
    // partial A and a whole B are added as B, A.
    const foods = items.filter((item) => !isPartialItem(item));
    let failure: unknown;
    try {
      // Promise.all fails as soon as one lookup does, so the partial foods come in together or not
      // at all. With one whole food and two partial ones, of which one fails, just the whole one
      // is added.
      if (partial.length)
        foods.push(...(await missingItems.showWait(Promise.all(partial.map(getCompleteFood)))));
    } catch (error) {
      if (!isWanted()) return;
      const text = 'Error getting the complete food items. Please try again.';
      reportIncompleteItem('addMultipleFoodItems] Error fetching full food items', error, text);
      // Nothing has been removed by now, so ending here keeps the item that was to be replaced.
      if (replacesItemId) throw error;
      failure = error;
    }
    if (!isWanted()) return;
    const added = foods.map((item) => asNewItem(item, source));
    const adding = replace(replacesItemId, isWanted, () => addToMeal(added, feature));
    clearResultsAfterSearch();
    posthogCaptureMacroTrackingEvent('Multiple Food Items Added to Log', { source });
    await adding;
    // The failure is held back until the whole foods are in, and then thrown for a save that waits
    // on this addition.
    if (failure) throw failure;
  };

  return {
    // The wrapped promise resolves even after a failure, so callers need no catch. The rejection
    // reaches only those who wait through waitForAddedItems.
    addFoodItem: (...adding) => missingItems.expectItem(addItem(...adding)),
    addMultipleFoodItems: (...adding) => missingItems.expectItem(addItems(...adding)),

    waitForAddedItems: () => missingItems.waitForAddedItems(),
    readMissingItems: () => missingItems.readMissingItems(),

    editFoodItem(list, item) {
      const edited = structuredClone(item);
      // A new array is needed for the totals to be worked out again, as they are cached by
      // reference. An id that is not in the list changes no item.
      set((state) => ({ [list]: state[list].map((old) => (old.id === item.id ? edited : old)) }));
      posthogCaptureMacroTrackingEvent(
        list === 'logFoodItems' ? 'Food Item Edited in Log' : 'Recipe Ingredient Edited',
        { itemName: item.name },
      );
      successHaptic();
    },

    removeFoodItem(list, itemId) {
      // Recipes have their own removal in the store, while the meal's list is filtered here.
      if (list === 'recipeFormIngredients') get().removeItemFromRecipe(itemId);
      else {
        set(({ logFoodItems }) => ({ logFoodItems: logFoodItems.filter(({ id }) => id !== itemId) }));
        posthogCaptureMacroTrackingEvent('Food Item Removed from Log');
      }
      successHaptic();
    },

    duplicateFoodItem(list, itemId) {
      const item = get()[list].find(({ id }) => id === itemId);
      if (!item) {
        logger.error('[useLoggingWithMacrosState.duplicateFoodItem] No matching item found');
        return;
      }
      // The backend knows the first one by its public id. The copy is new to it.
      const copy = { ...structuredClone(item), id: createClientId(), publicId: undefined };
      // The copy goes to the end, not beside its original: duplicating A in [A, B] gives [A, B,
      // copy of A].
      set((state) => ({ [list]: [...state[list], copy] }));
      successHaptic();
      posthogCaptureMacroTrackingEvent(
        list === 'logFoodItems' ? 'Food Item Duplicated in Log' : 'Recipe Ingredient Duplicated',
        { itemName: item.name },
      );
    },

    // Takes the id of an item in the list, or an item that need not be in it yet, such as a search
    // result. Opening is no addition, so it does not go through expectItem and no save waits for
    // it.
    async openFoodItemDetails(list, itemOrId, navSource, { replacesItemId } = {}) {
      const item = typeof itemOrId === 'string' ? get()[list].find(({ id }) => id === itemOrId) : itemOrId;
      if (!item) {
        logger.error('[useLoggingWithMacrosState.openFoodItemDetails] No matching item found');
        return;
      }
      const { name, provider, source } = item;
      posthogCaptureMacroTrackingEvent('Food Item Details Opened', {
        itemName: name,
        navSource,
        isRecipeMode: list === 'recipeFormIngredients',
        itemSource: source,
      });
      // A whole item opens without any wait. Only a partial one needs the lookup below.
      if (!isPartialItem(item)) return focus(list, item, replacesItemId);
      const isWanted = missingItems.followOpenMeal(list);
      try {
        const complete = await missingItems.showWait(completeFoodItem(item));
        // Details that arrive after the meal or the recipe form has changed would open over the
        // wrong one.
        if (isWanted()) focus(list, complete, replacesItemId);
      } catch (error) {
        if (!isWanted()) return;
        const line = '[useLoggingWithMacrosState.openFoodItemDetails] Error fetching full food item';
        logger.error(line, { error, provider });
        showNotice({ type: 'error', text1: "Error getting food item's details" });
      }
    },

    closeFoodItemDetails(list) {
      const isRecipeMode = list === 'recipeFormIngredients';
      // Closing a recipe ingredient leaves the meal's replacement id untouched, as spreading false
      // adds no key.
      set({
        [FOCUS[list]]: null,
        detectedBarcode: null,
        ...(!isRecipeMode && { focusedLogFoodItemReplacesItemId: null }),
      });
      posthogCaptureMacroTrackingEvent('Food Item Details Closed', { isRecipeMode });
    },
  };
}
