import { useRef } from 'react';

import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';

type Meals = readonly FoodLogWithFoodItems[];

/**
 * The meals of a "yyyy-MM-dd" day that need no suggestion any more; null while that is not known. While the items of a
 * new one are read, the last answer still counts, so that the other suggestions stay in their places.
 */
export function useMealsForSuggestions(date: string, loggedMeals: Meals): Meals | null {
  const known = useRef<{ date: string; meals: Meals }>(null);
  if (!loggedMeals.some(({ areItemsMissing }) => areItemsMissing)) {
    known.current = { date, meals: loggedMeals };
    return loggedMeals;
  }
  return known.current?.date === date ? [...known.current.meals, ...loggedMeals] : null;
}
