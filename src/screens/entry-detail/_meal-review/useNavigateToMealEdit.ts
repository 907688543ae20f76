import type { UiEntry } from '@/data/entries/UiEntry';
import { buildFoodLogWithFoodItems, type FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';

/** Opens the meal in the logging flow, to be changed there. */
export function useNavigateToMealEdit(log: UiEntry, foodLogWithFoodItems: FoodLogWithFoodItems | null) {
  const navigateToLogging = useNavigateToLogging();
  return () =>
    navigateToLogging({
      id: log.id,
      title: log.title,
      source: 'meal_review',
      type: log.type,
      event: { name: 'Meal review - Edit Pressed' },
      existingData: {
        logWithMacros: foodLogWithFoodItems ?? buildFoodLogWithFoodItems({ log, items: [] }),
        focusedFoodItemId: null,
      },
    });
}
