/*
 * Looks up a scanned barcode, first among the member's custom foods and then in the food database,
 * and opens the details of what it finds. `detectedBarcode` and `isProcessingBarcode` together
 * keep further scans out while one is handled. Each accepted scan gets a number, so an answer that
 * comes after the scan was cleared or replaced changes nothing on screen. An unknown product and a
 * failed lookup end differently: the first keeps the barcode, the second releases it.
 */
import { convertToUPCABarcode } from '@/data/foodItems/convertToUPCABarcode';
import { createClientId } from '@/data/foodItems/createClientId';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { usersFoodItemsManager } from '@/data/foodItems/loggingDataCaches';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { mapNutritionixFoodItemToFoodItemResult } from '@/data/foodItems/nutritionixFoods';
import { mapUserFoodItemToFoodItemResult } from '@/data/foodItems/userFoods';
import { FoodItemSourceType, NutrientsProvider } from '@/data/gql/enums';
import { NO_ITEM_FOUND_ERROR_MESSAGE, nutritionixClient } from '@/lib/food-database/nutritionixClient';
import { successHaptic } from '@/lib/haptics';
import { logger } from '@/lib/instrumentation/logger';
import {
  PERFORMANCE_MARK,
  PERFORMANCE_MEASUREMENT,
  performanceMark,
  performanceMeasure,
} from '@/lib/instrumentation/performanceHelper';
import { showNotice } from '@/lib/notices';

import type { BarcodeActions } from './LoggingWithMacrosActions';
import type { ItemList } from './LoggingWithMacrosState';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';

const NAME = '[useLoggingWithMacrosState.setDetectedBarcode]';

/** Gives nothing for a product that the food database does not know. */
async function findProduct(barcode: string): Promise<FoodItemResult | undefined> {
  try {
    const { foods = [] } = await nutritionixClient.getItemByUPC(barcode);
    // An empty list gives undefined, just like the error for an unknown product.
    return foods[0] && mapNutritionixFoodItemToFoodItemResult(foods[0], false, barcode);
  } catch (error) {
    // Only this one message means that the product is unknown. Any other error is passed on, so
    // that it is shown as a failure and not as a missing product.
    if (error instanceof Error && error.message === NO_ITEM_FOUND_ERROR_MESSAGE) return undefined;
    throw error;
  }
}

export function createBarcodeActions(set: SetLoggingState, get: GetLoggingState): BarcodeActions {
  // Number of the latest accepted scan, shared by all calls of `setDetectedBarcode`.
  let scans = 0;

  async function findOwnFood(barcode: string): Promise<FoodItemResult | undefined> {
    // A quick finger scans before they are known.
    if (!usersFoodItemsManager.getResult().value) await usersFoodItemsManager.load();
    // Only the stored barcode is converted, so the scanned one must arrive in the form that
    // `convertToUPCABarcode` gives, or no custom food matches.
    const own = get().usersCustomFoodItems.find(
      (food) => food.barcode && convertToUPCABarcode(food.barcode) === barcode,
    );
    return own && mapUserFoodItemToFoodItemResult(own);
  }

  function open(list: ItemList, food: FoodItemResult): void {
    const scanned = { ...food, id: createClientId(), source: FoodItemSourceType.Barcode };
    // Not awaited, so the scan counts as finished while the details may still be loading.
    void get().openFoodItemDetails(list, scanned, 'barcodeScan');
  }

  function showNotFound(barcode: string): void {
    const context = { barcode, provider: NutrientsProvider.Nutritionix };
    posthogCaptureMacroTrackingEvent('Barcode Not Found', context);
    // The barcode stays held, so the camera cannot report the same product again until
    // `clearDetectedBarcode` is called.
    set({ showBarcodeNotFound: true });
    logger.warn(`${NAME} No food item found for barcode`, context);
  }

  function showFailure(error: unknown): void {
    logger.error(`${NAME} Error fetching item from Nutritionix`, { error });
    // Releases the barcode, so that the member can simply scan the product again.
    set({ detectedBarcode: null });
    const text1 = 'An unknown error occurred while detecting this item. Please try again.';
    showNotice({ type: 'error', text1 });
  }

  return {
    async setDetectedBarcode(list, barcode) {
      if (get().isProcessingBarcode || get().detectedBarcode !== null) return;
      // The number is needed besides the barcode: the same product scanned again for another meal
      // would otherwise let the older answer through as well.
      const scan = ++scans;
      // The meal may be closed, and another one scanned for, before the database answers.
      const isWanted = () => scan === scans && get().detectedBarcode === barcode;
      // Set before the first await, so that a second report from the camera is already turned away
      // by the check above.
      set({ isProcessingBarcode: true, detectedBarcode: barcode, showBarcodeNotFound: false });
      performanceMark(PERFORMANCE_MARK.LOGGING_BARCODE_DETECTED);
      successHaptic();
      const own = await findOwnFood(barcode);
      const provider = own ? NutrientsProvider.UserFoodItems : NutrientsProvider.Nutritionix;
      posthogCaptureMacroTrackingEvent('Barcode Detected', { barcode, hasCustomFoodItem: !!own, provider });
      try {
        // The database is asked only if no custom food has this barcode.
        const food = own ?? (await findProduct(barcode));
        if (isWanted()) {
          if (food) open(list, food);
          else showNotFound(barcode);
        }
      } catch (error) {
        if (isWanted()) showFailure(error);
      }
      // An older scan must not end the processing state of a newer one.
      if (scan === scans) set({ isProcessingBarcode: false });
      performanceMeasure(
        PERFORMANCE_MEASUREMENT.LOGGING_BARCODE_DETECTED,
        PERFORMANCE_MARK.LOGGING_BARCODE_DETECTED,
      );
    },
    // Leaves `isProcessingBarcode` alone: a lookup that still runs has its answer ignored, and new
    // scans wait until it has ended.
    clearDetectedBarcode: () => set({ detectedBarcode: null, showBarcodeNotFound: false }),
    goToCreateCustomFoodForBarcode: (barcode) => get().showCustomFoodItemForm({ data: { barcode } }),
  };
}
