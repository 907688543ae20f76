/*
 * Maps three kinds of food data to the one result shape of the UI: hits of an instant search, full
 * foods from the database, and foods found by the backend's analysis. A hit gives only a partial
 * result, without mass, serving sizes or units. The full mapping fills these in and can take over
 * a serving that was shown before. Full and analysed foods get their sizes and units from the
 * serving conversion, unless the analysis brings its own.
 */
import { type FoodItemSourceType, NutrientsProvider } from '@/data/gql/enums';
import { mapNutritionixMacrosToTideraMacros } from '@/lib/food-database/mapNutritionixMacrosToTideraMacros';
import {
  type InstantSearchHit,
  isDefaultNutritionixIconUrl,
  type NutritionixFood,
} from '@/lib/food-database/NutritionixFood';
import type { Macros } from '@/lib/macros/Macros';
import { mapMacros } from '@/lib/macros/mapMacros';
import {
  getServingConversionDataFromStandardServing,
  type ServingSize,
  type ServingUnit,
} from '@/lib/macros/servings';
import { capitalizeWords } from '@/lib/stringUtils';

import type { FoodItemResult } from './FoodItemResult';

export const mapNutritionixInstantSearchResultsToFoodItemResults = (
  hits: readonly InstantSearchHit[],
): FoodItemResult[] => hits.map(mapInstantSearchHit);

function mapInstantSearchHit(hit: InstantSearchHit): FoodItemResult {
  // Only the presence of the field counts, not its value: a hit whose brand_name is null is still
  // branded.
  const isBranded = Object.hasOwn(hit, 'brand_name');
  const thumb = hit.photo?.thumb;
  // The database's default picture counts as no picture, so the icon stays undefined.
  const iconUrl = thumb && !isDefaultNutritionixIconUrl(thumb) ? thumb : undefined;
  // A common food has no item id here, so its food_name serves as the id, unchanged, and only the
  // shown name is capitalized. A branded hit without an id or a full name falls back in the same
  // way. Calories are passed on for branded hits alone; the other macros stay undefined until the
  // full food is mapped.
  return {
    provider: NutrientsProvider.Nutritionix,
    providerId: (isBranded && hit.nix_item_id) || hit.food_name,
    name: (isBranded && hit.brand_name_item_name) || capitalizeWords(hit.food_name),
    macros: {
      calories: isBranded ? (hit.nf_calories ?? undefined) : undefined,
      protein: undefined,
      fat: undefined,
      carbs: undefined,
    },
    serving: { quantity: hit.serving_qty, unit: hit.serving_unit ?? 'serving' },
    servingUnits: [],
    servingSizes: [],
    metadata: { iconUrl, servingUnits: [], servingSizes: [], rawApiFoodItem: hit },
    iconUrl,
    isOpenFood: false,
    hasChildItems: false,
    isCommonFood: !isBranded,
    isPartialResult: true,
  };
}

/**
 * Rounds to two decimals: 28.3495 becomes 28.35, and a missing amount becomes 0.
 */
const toHundredths = (amount?: number | null) => Math.round((amount ?? 0) * 100) / 100;

/** A food with all that the food database knows of it. A serving that the member has already seen stays. */
export function mapNutritionixFoodItemToFoodItemResult(
  food: NutritionixFood,
  isCommonFood: boolean,
  barcode?: string,
  serving?: FoodItemResult['serving'],
): FoodItemResult {
  const { brand_name: brand, food_name: name } = food;
  const unit = food.serving_unit ?? 'serving';
  const { correctedServingAmount, servingSizes, servingUnits } = getServingConversionDataFromStandardServing({
    servingUnitName: unit,
    servingMassGrams: food.serving_weight_grams,
    servingAmount: food.serving_qty,
    altMeasures: food.alt_measures,
  });
  const iconUrl = food.photo?.thumb ?? undefined;
  // Stands in whenever the caller's serving has no mass. The serving of a search hit has none, so
  // it gives way to this one; a serving with a mass of 0 is kept, since only undefined counts as
  // missing.
  const standardServing = {
    quantity: correctedServingAmount,
    unit,
    massGrams: toHundredths(food.serving_weight_grams),
  };
  // The name 'Oat Bar' with the brand 'Sample' gives 'Oat Bar (Sample)'. For a common food the
  // capitalized name is used instead, without the brand.
  const brandedName = brand ? `${name} (${brand})` : name;
  return {
    provider: NutrientsProvider.Nutritionix,
    providerId: food.nix_item_id ?? '',
    name: isCommonFood ? capitalizeWords(name) : brandedName,
    brand: brand ?? undefined,
    macros: mapNutritionixMacrosToTideraMacros(food),
    serving: serving?.massGrams === undefined ? standardServing : serving,
    isOpenFood: false,
    servingUnits,
    servingSizes,
    metadata: { iconUrl, servingUnits, servingSizes, rawApiFoodItem: food },
    barcode,
    ingredientsDescription: food.nf_ingredient_statement ?? undefined,
    iconUrl,
    hasChildItems: false,
    isCommonFood,
  };
}

/** A food that the backend's analysis of a description or photo has found in the food database. */
interface AnalysedFood {
  id: string;
  name: string;
  brand?: string | null;
  servingUnit?: string | null;
  servingAmount?: number | null;
  servingMassGrams?: number | null;
  macros?: Macros | null;
  iconUrl?: string | null;
  barcode?: string | null;
  ingredientsDescription?: string | null;
  isCommonFood?: boolean | null;
  servingSizes?: ServingSize[] | null;
  servingUnits?: ServingUnit[] | null;
  sourceType?: FoodItemSourceType | null;
}

export const mapNutritionixGraphQLResultsToFoodItemResults = (
  foods: readonly AnalysedFood[],
): FoodItemResult[] => foods.map(mapAnalysedFood);

function mapAnalysedFood(food: AnalysedFood): FoodItemResult {
  const unit = food.servingUnit || 'serving';
  // An amount of 0 also becomes 1, as an empty unit above becomes 'serving'; with ?? they would
  // both stay.
  const amount = food.servingAmount || 1;
  // The lists of the analysis are used only if neither is empty, and the amount then stays as it
  // came. Otherwise both lists are computed, so that sizes and units come from the same source and
  // fit the corrected amount.
  const { correctedServingAmount, servingSizes, servingUnits } =
    food.servingSizes?.length && food.servingUnits?.length
      ? { correctedServingAmount: amount, servingSizes: food.servingSizes, servingUnits: food.servingUnits }
      : getServingConversionDataFromStandardServing({
          servingUnitName: unit,
          servingMassGrams: food.servingMassGrams,
          servingAmount: amount,
        });
  const iconUrl = food.iconUrl ?? undefined;
  return {
    provider: NutrientsProvider.Nutritionix,
    providerId: food.id,
    name: food.name,
    brand: food.brand ?? undefined,
    macros: mapMacros(food.macros ?? {}, (value) => value ?? undefined),
    serving: {
      quantity: correctedServingAmount,
      unit,
      massGrams: toHundredths(food.servingMassGrams),
    },
    servingSizes,
    servingUnits,
    metadata: { iconUrl, servingUnits, servingSizes },
    ingredientsDescription: food.ingredientsDescription ?? undefined,
    iconUrl,
    isOpenFood: false,
    hasChildItems: false,
    isCommonFood: food.isCommonFood ?? false,
  };
}
