/*
 * Connects the details panel to the meal's part of the store, where the focused food opens the
 * panel and the id beside it turns an add into a replacement.
 */
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

import { FoodItemDetailsOverlay } from './FoodItemDetailsOverlay';

/** The details of a food of the meal, or of one that may enter it. */
export function LogFoodItemDetailsOverlay() {
  // This is the hook itself, not a value. Each call below subscribes to one field, so the calls
  // must stay unconditional and in the same order.
  const state = useLoggingWithMacrosState;
  return (
    <FoodItemDetailsOverlay
      existingItems={state(({ logFoodItems }) => logFoodItems)}
      isFetchingFullItem={state(({ isLoadingFullItemDetails }) => isLoadingFullItemDetails)}
      isRecipeMode={false}
      onAdd={state(({ addFoodItem }) => addFoodItem)}
      onClose={state(({ closeFoodItemDetails }) => closeFoodItemDetails)}
      onEdit={state(({ editFoodItem }) => editFoodItem)}
      replacesFoodItemId={state(({ focusedLogFoodItemReplacesItemId: id }) => id)}
      sourceItem={state(({ focusedLogFoodItem }) => focusedLogFoodItem)}
    />
  );
}
