import { isRecord } from '@/lib/isRecord';
import type { Macros } from '@/lib/macros/Macros';

import { textIn } from './chatMessage';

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
const isTime = (value: unknown): value is number =>
  typeof value === 'number' && !Number.isNaN(new Date(value).getTime());

/** Nothing for what has no id, under which a meal is opened. What is odd within a meal counts as missing. */
function readMeal(value: unknown): FoodLogSummary[] {
  if (!isRecord(value) || !textIn(value.id)) return [];
  const { id, name, time, timestamp, glucoseScore, glucoseScoreMayUpdate, macros } = value;
  const amounts = isRecord(macros)
    ? Object.entries(macros).filter(([, amount]) => typeof amount === 'number')
    : undefined;
  return [
    {
      id: textIn(id),
      name: textIn(name),
      time: textIn(time),
      timestamp: isTime(timestamp) ? timestamp : undefined,
      glucoseScore: typeof glucoseScore === 'number' ? glucoseScore : null,
      glucoseScoreMayUpdate: glucoseScoreMayUpdate === true,
      macros: amounts && Object.fromEntries(amounts),
    },
  ];
}

/** The meals of all days; one that is listed twice counts once. */
export function extractMealsFromNutritionData(days: unknown): FoodLogSummary[] {
  const byId = new Map<string, FoodLogSummary>();
  for (const day of listIn(days))
    for (const meal of listIn(isRecord(day) && day.foodLogSummaries).flatMap(readMeal))
      if (!byId.has(meal.id)) byId.set(meal.id, meal);
  return [...byId.values()];
}

/** Those that the assistant has chosen, else all. */
export function getMealsToDisplay(data: Record<string, unknown>): FoodLogSummary[] {
  const selected = listIn(data.selectedMeals).flatMap(readMeal);
  return selected.length ? selected : extractMealsFromNutritionData(data.nutritionData);
}

export const convertMealToConfig = (meal: FoodLogSummary): MealScoreConfig => ({
  ...meal,
  glucoseScoreMayUpdate: meal.glucoseScoreMayUpdate ?? false,
});
