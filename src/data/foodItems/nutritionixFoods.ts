import { type FoodItemSourceType, NutrientsProvider } from '@/data/gql/enums';
import type { Macros } from '@/lib/macros/Macros';
import { mapMacros } from '@/lib/macros/mapMacros';
import {
  getServingConversionDataFromStandardServing,
  type ServingSize,
  type ServingUnit,
} from '@/lib/macros/servings';
import { capitalizeWords } from '@/lib/stringUtils';

import type { FoodItemResult } from './FoodItemResult';

/** What the food database's instant search tells of a food. Only branded products have the brand's fields. */
export interface InstantSearchHit {
  food_name: string;
  serving_qty: number;
  serving_unit?: string | null;
  photo?: { thumb?: string | null } | null;
  brand_name?: string | null;
  brand_name_item_name?: string;
  nix_item_id?: string;
  nf_calories?: number | null;
}

/** The grey apple that stands for a food without a picture. */
export const isDefaultNutritionixIconUrl = (url: string): boolean => url.includes('nix-apple-grey.png');

export const mapNutritionixInstantSearchResultsToFoodItemResults = (
  hits: readonly InstantSearchHit[],
): FoodItemResult[] => hits.map(mapInstantSearchHit);

function mapInstantSearchHit(hit: InstantSearchHit): FoodItemResult {
  const isBranded = Object.hasOwn(hit, 'brand_name');
  const thumb = hit.photo?.thumb;
  const iconUrl = thumb && !isDefaultNutritionixIconUrl(thumb) ? thumb : undefined;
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

/** A food that the backend's analysis of a description or photo has found in the food database. */
export interface AnalysedFood {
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
  const amount = food.servingAmount || 1;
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
      massGrams: Math.round((food.servingMassGrams ?? 0) * 100) / 100,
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
