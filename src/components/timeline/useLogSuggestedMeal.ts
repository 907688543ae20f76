import { useCreateFoodLogWithMacros } from '@/components/food/useCreateFoodLogWithMacros';
import { mapBackendFoodItemToUIFoodItem } from '@/data/foodItems/mapBackendFoodItemToUIFoodItem';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { getFoodLogInputsForCreate } from '@/data/foodItems/mealInputs';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { getSuggestedMealLogTimestamp } from '@/data/suggested-meals/getSuggestedMeals';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

/** Logs a past meal again on a "yyyy-MM-dd" day, as a meal of its own. */
export function useLogSuggestedMeal(date: string, onLogged: (meal: FoodLogWithFoodItems) => void) {
  const { isPending: isLogging, mutateAsync } = useCreateFoodLogWithMacros();
  const log = (meal: FoodLogWithFoodItems) => {
    const { entry, items } = meal;
    posthogCaptureMacroTrackingEvent('Timeline Suggested Meal Accepted', { foodItemsCount: items.length });
    const input = getFoodLogInputsForCreate({
      foodItems: items.map((backendFoodItem) =>
        mapBackendFoodItemToUIFoodItem({ backendFoodItem, isForDifferentLog: true }),
      ),
      logTimestamp: getSuggestedMealLogTimestamp(meal, parseDate(date), new Date()),
      title: entry.title,
      userEditedTitle: entry.payload?.userEditedTitle ?? undefined,
      imageKey: entry.imageKey,
    });
    mutateAsync(input).then(
      () => onLogged(meal),
      (error: unknown) => sendErrorReport(error, 'SuggestedMealCard.logSuggestion'),
    );
  };
  return { isLogging, log };
}
