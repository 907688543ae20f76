import { NutrientsProvider } from '@/data/gql/enums';
import type { GetActiveUserRecipesQuery, GetFoodItemsQuery } from '@/data/gql/graphql';
import { logger } from '@/lib/instrumentation/logger';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';
import type { Macros } from '@/lib/macros/Macros';
import { mapMacros } from '@/lib/macros/mapMacros';
import { getServingConversionDataFromStandardServing, type ServingUnit } from '@/lib/macros/servings';

import {
  type FoodItemMetadata,
  isNutritionixMetadataType,
  isPassioMetadataType,
  readFoodItemMetadata,
} from './foodItemMetadata';
import type { FoodItemResult } from './FoodItemResult';

/** A food of the member's own. */
export type UserFoodItem = NonNullable<GetFoodItemsQuery['getUserFoodItems']>[number];
export type UserRecipe = NonNullable<GetActiveUserRecipesQuery['getActiveRecipes']>[number];
export type UserRecipeWithMacros = UserRecipe & { macros: Macros; unit: string };

/** `createdFromRecipeId` names the recipe of which this one is a changed copy. */
export const readRecipeMetadata = (stored: unknown): { createdFromRecipeId?: unknown } =>
  typeof stored === 'object' && stored !== null ? stored : {};

export const isUserFoodItemType = (value: unknown): value is UserFoodItem =>
  typeof value === 'object' && value !== null && Object.hasOwn(value, 'userFoodItemId');

export function mapUserFoodItemToFoodItemResult(
  food: Omit<UserFoodItem, 'updatedAt' | 'createdAt'>,
): FoodItemResult {
  const unit = food.unit ?? 'serving';
  const massGrams = food.massGrams ?? undefined;
  const conversion = getServingConversionDataFromStandardServing({
    servingUnitName: unit,
    servingMassGrams: massGrams,
    servingAmount: food.quantity ?? 1,
  });
  const stored = readFoodItemMetadata(food.metadata);
  const servingSizes = stored?.servingSizes ?? conversion.servingSizes;
  const servingUnits = stored?.servingUnits
    ? withPresentServing(stored.servingUnits, massGrams ? conversion.servingUnits[0] : undefined)
    : conversion.servingUnits;
  return {
    provider: NutrientsProvider.UserFoodItems,
    providerId: food.userFoodItemId,
    name: food.displayName,
    macros: food.macros ?? {},
    serving: { unit, quantity: conversion.correctedServingAmount, massGrams },
    servingSizes,
    servingUnits,
    isOpenFood: stored?.isOpenFood ?? false,
    barcode: food.barcode ?? undefined,
    ingredientsDescription: food.ingredients ?? undefined,
    metadata: stored && metadataToKeep(food.userFoodItemId, stored, servingUnits),
    hasChildItems: false,
  };
}

/** The stored list is as old as the food. Its own unit weighs what the present serving says. */
function withPresentServing(stored: ServingUnit[], own?: ServingUnit): ServingUnit[] {
  if (!own) return stored;
  const isListed = stored.some(({ unitName }) => unitName === own.unitName);
  return isListed ? stored.map((unit) => (unit.unitName === own.unitName ? own : unit)) : [own, ...stored];
}

function metadataToKeep(
  userFoodItemId: string,
  stored: FoodItemMetadata,
  servingUnits: ServingUnit[],
): FoodItemMetadata | undefined {
  const { entityType, groupId, iconUrl, isOpenFood, rawApiFoodItem, servingSizes } = stored;
  if (isPassioMetadataType(stored)) return { isOpenFood, groupId, entityType, servingUnits, servingSizes };
  if (isNutritionixMetadataType(stored)) return { iconUrl, servingUnits, servingSizes, rawApiFoodItem };
  const details = { userFoodItemId, keys: Object.keys(stored) };
  logger.warn('[mapUserFoodItemToFoodItemResult] Unknown metadata type', details);
  return undefined;
}

export const convertUserRecipeToUserRecipeWithMacros = (recipe: UserRecipe): UserRecipeWithMacros => ({
  ...recipe,
  macros: getTotalMacros(recipe.userFoodItems.map((food) => food.macros)),
  unit: 'serving',
});

/** One serving of the recipe. */
export function mapUserRecipeToFoodItemResult(recipe: UserRecipeWithMacros): FoodItemResult {
  // Its stored weight is that of the ingredients that have one. Of some of them it would say too much of each gram.
  const isWeighed = recipe.userFoodItems.every((ingredient) => ingredient.massGrams);
  const massGrams = isWeighed ? (recipe.massGrams ?? 0) / recipe.quantity : 0;
  const { correctedServingAmount, servingSizes, servingUnits } = getServingConversionDataFromStandardServing({
    servingUnitName: recipe.unit,
    servingMassGrams: massGrams,
    servingAmount: 1,
  });
  return {
    provider: NutrientsProvider.UserRecipes,
    providerId: recipe.recipeId,
    name: recipe.displayName,
    macros: mapMacros(recipe.macros, (amount) => (amount ?? 0) / recipe.quantity),
    serving: { unit: recipe.unit, quantity: correctedServingAmount, massGrams },
    servingSizes,
    servingUnits,
    isOpenFood: false,
    hasChildItems: true,
  };
}
