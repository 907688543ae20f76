/*
 * Turns a food as the database describes it into the app's macros. Named fields are written first,
 * then entries of the nutrient list overwrite them under the same key, so the order of the two
 * loops decides which amount stays.
 */
import { logger } from '@/lib/instrumentation/logger';
import type { MacroKey, Macros } from '@/lib/macros/Macros';

import { NUTRIENT_IDS } from './nutrientIds';
import type { NutritionixFood } from './NutritionixFood';

const FIELDS = {
  nf_calories: 'calories',
  nf_protein: 'protein',
  nf_total_fat: 'fat',
  nf_total_carbohydrate: 'carbs',
  nf_dietary_fiber: 'fiber',
  nf_sugars: 'sugar',
  nf_added_sugars: 'sugarAdded',
  nf_sodium: 'sodium',
  nf_cholesterol: 'cholesterol',
  nf_potassium: 'potassium',
  nf_saturated_fat: 'saturatedFat',
  nf_p: 'phosphorus',
} as const satisfies { [Field in keyof NutritionixFood]?: MacroKey };

const fields = Object.keys(FIELDS) as (keyof typeof FIELDS)[];

/**
 * Zero is a real amount and stays; null, text and NaN become undefined, so unknown is not shown as
 * 0.
 */
const known = (amount: unknown) => (typeof amount === 'number' && !Number.isNaN(amount) ? amount : undefined);

/** The list goes before the fields: it is the fuller one. */
export function mapNutritionixMacrosToTideraMacros(food: NutritionixFood): Macros {
  const macros: Macros = {};
  for (const field of fields) macros[FIELDS[field]] = known(food[field]);
  for (const nutrient of food.full_nutrients ?? []) {
    const macro = NUTRIENT_IDS[nutrient.attr_id];
    // An id without a mapping is logged and skipped; the rest still count.
    if (macro) macros[macro] = known(nutrient.value);
    else
      logger.info(
        `[mapNutritionixFullNutrientsToMacronutrientsInput] No mapping found for nutrient id ${nutrient.attr_id}`,
        { nutrient },
      );
  }
  return macros;
}
