/*
 * Builds what the backend takes for a new meal, a changed meal and an ingredient of a recipe. The
 * input for a change is the one for a new meal with the log's id added and the items built again
 * with their ids, so a field added for creation reaches the update too. Ingredients have a mapping
 * of their own, which rounds the macros.
 */
import { FoodItemSourceType, NutrientsProvider } from '@/data/gql/enums';
import type { NewFoodLogInput, NewUserFoodItemInput, UpdateFoodLogInput } from '@/data/gql/graphql';
import { mapMacros } from '@/lib/macros/mapMacros';

import { isNutritionixMetadataType, isPassioMetadataType } from './foodItemMetadata';
import type { FoodItemResult } from './FoodItemResult';

interface Meal {
  foodItems: readonly FoodItemResult[];
  logTimestamp: number;
  title?: string | null;
  userEditedTitle?: boolean;
  imageKey?: string | null;
}

/**
 * The defaults also hold for an update, which is built on this: a title or image key left out
 * there is sent as null, not omitted.
 */
export const getFoodLogInputsForCreate = ({
  foodItems,
  logTimestamp,
  title = null,
  userEditedTitle,
  imageKey = null,
}: Meal): NewFoodLogInput => ({
  version: '1',
  log_timestamp: logTimestamp,
  title,
  userEditedTitle,
  imageKey,
  items: foodItems.map(itemInput),
});

/** An item that the saved meal has keeps its id; one without is new. */
export const getFoodLogInputsForUpdate = ({
  logId,
  ...meal
}: Meal & { logId: string }): UpdateFoodLogInput => ({
  ...getFoodLogInputsForCreate(meal),
  logId,
  items: meal.foodItems.map((item) => ({ ...itemInput(item), foodItemId: item.publicId })),
});

function itemInput(item: FoodItemResult) {
  const { barcode, macros, metadata, name, provider, providerId, serving, source } = item;
  // The metadata goes into a field that depends on the food's origin, told by the provider or by
  // the metadata's own type. The two checks are independent, so both fields can be filled, or
  // neither, and then no metadata is sent.
  const isPassio = provider === NutrientsProvider.Passio || isPassioMetadataType(metadata);
  // A source of NutritionLabel is enough here, whatever the provider.
  const isNutritionix =
    provider === NutrientsProvider.Nutritionix ||
    source === FoodItemSourceType.NutritionLabel ||
    isNutritionixMetadataType(metadata);
  return {
    name,
    displayName: name,
    provider,
    providerId,
    sourceType: source,
    quantity: serving.quantity,
    unit: serving.unit,
    massGrams: serving.massGrams,
    macros,
    passioMetadata: isPassio ? metadata : undefined,
    nutritionixMetadata: isNutritionix ? metadata : undefined,
    barcode,
    ingredients: item.ingredientsDescription,
  };
}

/** Who wrote a meal's title. */
export type TitleProvenance = 'member' | 'ai' | 'unknown';

/**
 * 'member' gives true, 'ai' gives false and 'unknown' gives undefined, so that a title of unknown
 * origin is not passed off as written by the AI.
 */
export const getUserEditedTitleForMutation = (provenance: TitleProvenance): boolean | undefined =>
  provenance === 'unknown' ? undefined : provenance === 'member';

/** An ingredient of a recipe. Recipes are stored with whole amounts. */
export const mapLogFoodItemToUserFoodItem = (item: FoodItemResult): NewUserFoodItemInput => ({
  name: item.name,
  displayName: item.name,
  sourceProvider: item.provider,
  sourceProviderId: item.providerId,
  quantity: item.serving.quantity,
  unit: item.serving.unit,
  massGrams: item.serving.massGrams,
  macros: mapMacros(item.macros, (amount) => (amount === undefined ? null : Math.round(amount ?? 0))),
  metadata: item.metadata,
  barcode: item.barcode,
  ingredients: item.ingredientsDescription,
});
