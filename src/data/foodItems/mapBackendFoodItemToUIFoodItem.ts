/*
 * Turns a stored food item into the shape that the UI edits. The unit, mass and quantity go
 * through the serving conversion, but serving sizes and units kept in the metadata come before the
 * computed ones. The flag decides on identity: in its own meal the item keeps the backend's id,
 * while for another meal it gets a fresh client id and no public id.
 */
import { NutrientsProvider } from '@/data/gql/enums';
import type { BackendFoodItem } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { getServingConversionDataFromStandardServing } from '@/lib/macros/servings';

import { createClientId } from './createClientId';
import { readFoodItemMetadata } from './foodItemMetadata';
import type { FoodItemResult } from './FoodItemResult';

/** An item of a saved meal, to be changed there or taken into another meal, where it becomes a new one. */
export function mapBackendFoodItemToUIFoodItem({
  backendFoodItem: item,
  isForDifferentLog,
}: {
  backendFoodItem: BackendFoodItem;
  isForDifferentLog: boolean;
}): FoodItemResult & { id: string } {
  const unit = item.unit ?? 'serving';
  // A missing unit counts as 'serving' and a missing quantity as 1, so an item without unit,
  // quantity and mass ends as 1 serving of 0 grams.
  const conversion = getServingConversionDataFromStandardServing({
    servingUnitName: unit,
    servingMassGrams: item.massGrams,
    servingAmount: item.quantity ?? 1,
  });
  const metadata = readFoodItemMetadata(item.metadata);
  return {
    id: isForDifferentLog ? createClientId() : item.foodItemId,
    publicId: isForDifferentLog ? undefined : item.foodItemId,
    isOpenFood: metadata?.isOpenFood ?? false,
    servingSizes: metadata?.servingSizes ?? conversion.servingSizes,
    servingUnits: metadata?.servingUnits ?? conversion.servingUnits,
    provider: item.provider,
    providerId: item.providerId ?? '',
    source: item.sourceType ?? undefined,
    name: (item.displayName ?? item.name).trim(),
    macros: item.macros ?? {},
    serving: { quantity: conversion.correctedServingAmount, unit, massGrams: item.massGrams ?? 0 },
    metadata,
    barcode: item.barcode ?? undefined,
    ingredientsDescription: item.ingredients ?? undefined,
    iconUrl: metadata?.iconUrl,
    hasChildItems:
      item.provider === NutrientsProvider.Passio && !!metadata?.hasChildItems && !!metadata.refCode,
  };
}
