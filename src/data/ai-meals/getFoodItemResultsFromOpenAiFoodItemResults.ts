/*
 * Maps the foods of an analysis to the app's FoodItemResult, one for one and in the same order.
 * For each food the serving unit is settled first, because both the serving and the derived
 * serving lists need it. Fields that the backend left null mostly become undefined on the way.
 */
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { FoodItemSourceType, NutrientsProvider } from '@/data/gql/enums';
import { mapMacros } from '@/lib/macros/mapMacros';
import { MacrosObjectReference } from '@/lib/macros/readMacros';
import { getServingConversionDataFromStandardServing } from '@/lib/macros/servings';

import type { OpenAiFoodItemResult } from './pollAnalysis';

export const getFoodItemResultsFromOpenAiFoodItemResults = (
  items: readonly OpenAiFoodItemResult[],
): FoodItemResult[] => items.map(toFoodItemResult);

function toFoodItemResult(item: OpenAiFoodItemResult): FoodItemResult {
  const unit = item.servingUnit ?? 'serving';
  const { quantity, servingSizes, servingUnits } = servingsOf(item, unit);
  // Not every type in the union has this field, so it has to be looked for before TypeScript lets
  // it be read.
  const sourceType = 'sourceType' in item ? (item.sourceType ?? undefined) : undefined;
  const iconUrl = item.iconUrl ?? undefined;
  return {
    provider: NutrientsProvider.OpenAi,
    providerId: item.id,
    name: item.name,
    brand: item.brand ?? undefined,
    serving: { quantity, unit, massGrams: item.servingMassGrams ?? undefined },
    macros: MacrosObjectReference.parse(
      item.macros && mapMacros(item.macros, (amount) => amount ?? undefined),
    ),
    servingSizes,
    servingUnits,
    sourceType,
    metadata:
      sourceType === FoodItemSourceType.NutritionLabel ? { iconUrl, servingSizes, servingUnits } : undefined,
    iconUrl,
    barcode: item.barcode ?? undefined,
    ingredientsDescription: item.ingredientsDescription ?? undefined,
    isCommonFood: item.isCommonFood ?? false,
    isOpenFood: false,
    hasChildItems: false,
  };
}

function servingsOf(item: OpenAiFoodItemResult, unit: string) {
  const { servingAmount, servingMassGrams, servingSizes, servingUnits } = item;
  // Only a missing amount becomes 1. An amount of 0 stays 0.
  const amount = servingAmount ?? 1;
  // The backend's lists count only as a pair. With two sizes but no units, both lists are derived
  // below instead.
  if (servingSizes?.length && servingUnits?.length) return { quantity: amount, servingSizes, servingUnits };
  // The corrected amount comes out of the same calculation as the lists, so it is returned with
  // them in place of the item's own amount.
  const { correctedServingAmount, ...lists } = getServingConversionDataFromStandardServing({
    servingUnitName: unit,
    servingAmount: amount,
    servingMassGrams,
  });
  return { quantity: correctedServingAmount, ...lists };
}
