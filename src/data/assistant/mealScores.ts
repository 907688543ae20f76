import type { Macros } from '@/lib/macros/Macros';

import { isRecord } from './chatMessage';

/** A logged meal as the assistant's nutrition tool tells of it. */
interface FoodLogSummary {
  id: string;
  name: string;
  time: string;
  timestamp?: number;
  glucoseScore?: number | null;
  glucoseScoreMayUpdate?: boolean;
  macros?: Macros;
}

export interface MealScoreConfig extends FoodLogSummary {
  glucoseScoreMayUpdate: boolean;
}

const listIn = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const isMeal = (value: unknown): value is FoodLogSummary => isRecord(value) && typeof value.id === 'string';

/** The meals of all days; one that is listed twice counts once. */
export function extractMealsFromNutritionData(days: unknown): FoodLogSummary[] {
  const byId = new Map<string, FoodLogSummary>();
  for (const day of listIn(days))
    for (const meal of listIn(isRecord(day) && day.foodLogSummaries).filter(isMeal))
      if (!byId.has(meal.id)) byId.set(meal.id, meal);
  return [...byId.values()];
}

/** Those that the assistant has chosen, else all. */
export function getMealsToDisplay(data: Record<string, unknown>): FoodLogSummary[] {
  const selected = listIn(data.selectedMeals).filter(isMeal);
  return selected.length ? selected : extractMealsFromNutritionData(data.nutritionData);
}

export const convertMealToConfig = ({
  id,
  name,
  time,
  timestamp,
  glucoseScore,
  glucoseScoreMayUpdate = false,
  macros,
}: FoodLogSummary): MealScoreConfig => ({
  id,
  name,
  time,
  timestamp,
  glucoseScore,
  glucoseScoreMayUpdate,
  macros,
});
