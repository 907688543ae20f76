/*
 * Joins the parsed ingredient statement of a food with the attributes calculated for it. The
 * parsing comes first, because its names are part of the request.
 */
import { useMemo } from 'react';

import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { useCalculatedAttributesForFood } from '@/data/foodItems/useCalculatedAttributesForFood';

import { parseIngredientsDescription } from './parseIngredientsDescription';

/** What the backend and the food's own package say of it. */
export function useFoodEvaluationData({
  barcode,
  brand,
  ingredientsDescription,
  macros,
  name,
}: FoodItemResult) {
  const statement = useMemo(
    () => parseIngredientsDescription(ingredientsDescription),
    [ingredientsDescription],
  );
  // Names go out flat, in reading order: "Flour (Wheat, Iron), Water" becomes Flour, Wheat, Iron,
  // Water.
  const { data, error, isLoading } = useCalculatedAttributesForFood({
    macros,
    orderedIngredients: statement.ingredients.map((ingredient) => ingredient.name),
    ingredientsDescription,
    brandName: brand,
    foodName: name,
    barcode,
  });
  // Attributes are an empty list until data arrives, so callers need no null check.
  return {
    ...statement,
    attributes: data?.getCalculatedAttributesForFood?.attributes ?? [],
    isLoadingCalculatedAttributes: isLoading,
    error,
  };
}
