import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';

/** A saved meal with which meal logging opens. */
export interface ExistingLogData {
  logWithMacros: FoodLogWithFoodItems;
  /** The backend's id of the item whose details open at once. */
  focusedFoodItemId?: string | null;
  /** Takes it as a new meal of this moment; otherwise the saved meal itself is changed. */
  shouldCopy?: boolean;
}
