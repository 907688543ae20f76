import { mapBackendFoodItemToUIFoodItem } from '@/data/foodItems/mapBackendFoodItemToUIFoodItem';
import type { BackendFoodItem, FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { getFoodItemsForLogs } from '@/data/logs/hooks/getFoodItemsForLogs';
import { isOfflineRecord } from '@/data/logs/offlineRecords';
import { logger } from '@/lib/instrumentation/logger';
import { showNotice } from '@/lib/notices';

import type { TitleRegeneration } from './createTitleRegeneration';
import type { ItemList } from './LoggingWithMacrosState';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';

export interface MissingItems {
  /** The meal that is open now, and whether it becomes another one. */
  openMeal: (meal?: FoodLogWithFoodItems, isForDifferentLog?: boolean) => void;
  /** Tells from then on whether the meal that is open now still is; of a recipe's ingredients also whether its form is. */
  followOpenMeal: (list: ItemList) => () => boolean;
  closeRecipe: () => void;
  /**
   * Saving waits for an item that is still being looked up, and ends when it cannot be had. The member was told of
   * that, so the promise that comes back never fails.
   */
  expectItem: (added: Promise<void>) => Promise<void>;
  /** Covers the screen until the item has come, so that nobody presses for it once more. */
  showWait: <T>(item: Promise<T>) => Promise<T>;
  waitForAddedItems: () => Promise<void>;
  /** Fails while the items of the open meal are not known, and tells the member. */
  waitForItems: () => Promise<void>;
  /** Asks once more for the items of the open meal. */
  readMissingItems: () => Promise<void>;
}

export const hasItems = ({ isLegacyType, items, logId }: FoodLogWithFoodItems) =>
  items.length > 0 || isLegacyType || isOfflineRecord(logId);

/** A quick finger is there before it is known what was eaten. */
export const readItemsOf = async ({ logId }: FoodLogWithFoodItems): Promise<readonly BackendFoodItem[]> =>
  (await getFoodItemsForLogs([logId])).get(logId) ?? [];

export const tellOfMissingItems = (): void =>
  showNotice({
    type: 'error',
    text1: 'Error loading the food items of this meal. Please try again later.',
    position: 'top',
  });

/**
 * A meal can be opened before its items have arrived, or after their read has failed. Saved as it stands, it would
 * lose them.
 */
export function createMissingItems(
  set: SetLoggingState,
  get: GetLoggingState,
  titleRegeneration: TitleRegeneration,
): MissingItems {
  /** Absent when nothing is missing. After a failure it can be tried again. */
  let read: (() => Promise<void>) | undefined;
  let meals = 0;
  let recipes = 0;
  let waits = 0;
  const expected = new Set<Promise<void>>();

  async function waitForAddedItems(): Promise<void> {
    await Promise.all(expected);
  }

  async function waitForItems(): Promise<void> {
    await waitForAddedItems();
    await read?.().catch((error: unknown) => {
      tellOfMissingItems();
      throw error;
    });
  }

  async function readMissingItems(): Promise<void> {
    await read?.().catch((error: unknown) =>
      logger.error('[useLoggingWithMacrosState.setExistingData] Error loading food items', { error }),
    );
  }

  return {
    openMeal(meal, isForDifferentLog = false) {
      meals += 1;
      expected.clear();
      read = undefined;
      if (!meal || hasItems(meal)) return;
      const readItems = async () => {
        const isWanted = () => read === readItems;
        set({ unreadItems: 'loading' });
        const stored = await readItemsOf(meal).catch((error: unknown) => {
          if (isWanted()) set({ unreadItems: 'failed' });
          throw error;
        });
        if (!isWanted()) return;
        read = undefined;
        const items = stored.map((backendFoodItem) =>
          mapBackendFoodItemToUIFoodItem({ backendFoodItem, isForDifferentLog }),
        );
        const { existingData, logFoodItems } = get();
        titleRegeneration.reset(items.length + logFoodItems.length);
        set({
          unreadItems: null,
          existingData: existingData && { ...existingData, items },
          logFoodItems: [...items, ...logFoodItems],
        });
      };
      read = readItems;
      void readMissingItems();
    },
    followOpenMeal(list) {
      const [meal, recipe] = [meals, recipes];
      return () => meals === meal && (list === 'logFoodItems' || recipes === recipe);
    },
    closeRecipe() {
      recipes += 1;
    },
    expectItem(added) {
      expected.add(added);
      return added.catch(() => {}).finally(() => expected.delete(added));
    },
    showWait(item) {
      set({ isLoadingFullItemDetails: ++waits > 0 });
      return item.finally(() => set({ isLoadingFullItemDetails: --waits > 0 }));
    },
    waitForAddedItems,
    waitForItems,
    readMissingItems,
  };
}
