import { logger } from '@/lib/instrumentation/logger';
import { roundToDecimals } from '@/lib/roundToDecimals';

import type { MacroKey, Macros } from './Macros';

/** A nutrient that screens show: one of an item's own, or the net carbs worked out from them. */
export type DisplayedMacro = MacroKey | 'netCarbs';

/** Not a number counts as nothing too. */
const amount = (value?: number | null): number => value || 0;

/** Sums of decimals in binary fall beside a half, above or below it by their order, and would be rounded apart. */
const withoutBinaryError = (sum: number): number => roundToDecimals(sum, 8);

export const calculateNetCarbs = ({ carbs, fiber, sugarAlcohol }: Macros): number =>
  withoutBinaryError(Math.max(0, amount(carbs) - amount(fiber) - amount(sugarAlcohol)));

export function getTotalMacros(items: readonly (Macros | null | undefined)[]) {
  const total = (key: MacroKey) =>
    withoutBinaryError(items.reduce((sum, macros) => sum + amount(macros?.[key]), 0));
  return {
    calories: total('calories'),
    protein: total('protein'),
    carbs: total('carbs'),
    fat: total('fat'),
    sugar: total('sugar'),
    sugarAdded: total('sugarAdded'),
    saturatedFat: total('saturatedFat'),
    fiber: total('fiber'),
    sugarAlcohol: total('sugarAlcohol'),
  };
}

/** How the calories divide, in whole percent that add up to 100. Without any they are all 0. */
export function calculateCoreMacroPercentages({ protein, fat, carbs }: Macros) {
  const calories = { protein: amount(protein) * 4, fat: amount(fat) * 9, carbs: amount(carbs) * 4 };
  const total = calories.protein + calories.fat + calories.carbs;
  const percentages = { protein: 0, fat: 0, carbs: 0 };
  if (total === 0) return percentages;

  const shares = (['protein', 'fat', 'carbs'] as const).map((macro) => {
    const share = (calories[macro] / total) * 100;
    percentages[macro] = Math.floor(share);
    return { macro, remainder: share - percentages[macro] };
  });
  shares.sort((a, b) => b.remainder - a.remainder);
  const missing = 100 - percentages.protein - percentages.fat - percentages.carbs;
  for (const { macro } of shares.slice(0, missing)) percentages[macro] += 1;
  return percentages;
}

const CALORIES_PER_GRAM: { [K in DisplayedMacro]?: number } = {
  protein: 4,
  carbs: 4,
  netCarbs: 4,
  sugar: 4,
  fat: 9,
  saturatedFat: 9,
  fiber: 2,
};

/** In percent, not rounded. */
export function calculateMacroAsPercentageOfCalories({
  macro,
  macros,
}: {
  macro: DisplayedMacro;
  macros: Macros;
}): number {
  if (!macros.calories) return 0;
  const grams = macro === 'netCarbs' ? calculateNetCarbs(macros) : macros[macro];
  if (grams === undefined) {
    logger.warn(`[calculateMacroAsPercentageOfCalories] No grams for macro: ${macro}`);
    return 0;
  }
  const caloriesPerGram = CALORIES_PER_GRAM[macro];
  if (caloriesPerGram === undefined) logger.warn(`[getRatioForMacro] No ratio for macro: ${macro}`);
  return (amount(grams) * (caloriesPerGram ?? 0) * 100) / macros.calories;
}
