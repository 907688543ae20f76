/*
 * Gives a suggestion card its log action and a pending flag. The items of the old meal are mapped
 * to fresh ones, sent off with a new timestamp, and once the log is created their totals go to the
 * GLP-1 guide before the caller hears of it. A failed creation is reported and reaches neither the
 * guide nor the caller.
 */
import { useCreateFoodLogWithMacros } from '@/components/food/useCreateFoodLogWithMacros';
import { mapBackendFoodItemToUIFoodItem } from '@/data/foodItems/mapBackendFoodItemToUIFoodItem';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { getFoodLogInputsForCreate } from '@/data/foodItems/mealInputs';
import { useGLP1GuideHabits } from '@/data/glp1/log-guide/useGLP1GuideHabits';
import { enqueueDetailedGLP1FoodLog } from '@/data/glp1/log-guide/useGLP1LogGuideSuggestionStore';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { getSuggestedMealIdentity } from '@/data/suggested-meals/getSuggestedMealIdentity';
import { getSuggestedMealLogTimestamp } from '@/data/suggested-meals/getSuggestedMeals';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';

/** Logs a past meal again on a "yyyy-MM-dd" day, as a meal of its own. */
export function useLogSuggestedMeal(date: string, onLogged: (meal: FoodLogWithFoodItems) => void) {
  const { isPending: isLogging, mutateAsync } = useCreateFoodLogWithMacros();
  const getGuideHabits = useGLP1GuideHabits(date);
  const log = (meal: FoodLogWithFoodItems) => {
    const { entry, items } = meal;
    posthogCaptureMacroTrackingEvent('Timeline Suggested Meal Accepted', { foodItemsCount: items.length });
    // The flag marks the items as meant for another log than the one they come from.
    const foodItems = items.map((backendFoodItem) =>
      mapBackendFoodItemToUIFoodItem({ backendFoodItem, isForDifferentLog: true }),
    );
    const logTimestamp = getSuggestedMealLogTimestamp(meal, parseDate(date), new Date());
    const input = getFoodLogInputsForCreate({
      foodItems,
      logTimestamp,
      title: entry.title,
      userEditedTitle: entry.payload?.userEditedTitle ?? undefined,
      imageKey: entry.imageKey,
    });
    // The draft key joins day and meal identity, so the same suggestion on the same day gives the
    // same key, and on another day a different one.
    mutateAsync({ draft: `${date} ${getSuggestedMealIdentity(meal)}`, meal: input }).then(
      () => {
        // The totals are taken from the mapped items that were sent: items with 20 g and 15 g of
        // protein are queued as 35 g.
        const { fiber, protein } = getTotalMacros(foodItems.map(({ macros }) => macros));
        enqueueDetailedGLP1FoodLog({
          logTimestamp,
          loggedProteinGrams: protein,
          loggedFiberGrams: fiber,
          previousProteinGrams: 0,
          previousFiberGrams: 0,
          habits: getGuideHabits(),
        });
        // The caller gets the past meal that it passed in, not the new log.
        onLogged(meal);
      },
      (error: unknown) => sendErrorReport(error, 'SuggestedMealCard.logSuggestion'),
    );
  };
  return { isLogging, log };
}
