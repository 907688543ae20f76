import type { LogRecord } from './logRecord';
import { sumOf } from './logRecord';

/** What a meal does to glucose: it lifts it by `rise` mg/dL, most of it `peak` minutes after `time`. */
export interface MealEffect {
  time: number;
  rise: number;
  peak: number;
}

export function mealEffect(time: number, meal: Pick<LogRecord, 'foods'>): MealEffect {
  const sum = (nutrient: string) => sumOf(nutrient, [meal]);
  const starch = sum('carbs') - sum('sugar') - sum('fiber');
  const slowed = 0.7 * sum('fiber') + 0.15 * sum('protein') + 0.1 * sum('fat');
  return {
    time,
    rise: Math.max(4, 0.85 * starch + 1.05 * sum('sugar') - slowed),
    peak: Math.min(70, 36 + 0.4 * sum('fat') + 0.2 * sum('protein')),
  };
}
