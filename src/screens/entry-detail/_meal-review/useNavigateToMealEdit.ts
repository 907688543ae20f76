import { useEditOrCopyLog } from '@/components/entries/useEditOrCopyLog';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';

/** Opens the meal in the logging flow, to be changed there. */
export const useNavigateToMealEdit = (entry: UiEntry, foodLogWithFoodItems: FoodLogWithFoodItems | null) =>
  useEditOrCopyLog({ entry, foodLogWithFoodItems, place: 'Meal review' }).edit;
