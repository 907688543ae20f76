import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';

/** The meal of that log with what was eaten. */
export const getFoodItemsForEntryId = (
  entryId: string,
  foodLogsWithFoodItems?: readonly FoodLogWithFoodItems[] | null,
): FoodLogWithFoodItems | null => foodLogsWithFoodItems?.find(({ logId }) => logId === entryId) ?? null;
