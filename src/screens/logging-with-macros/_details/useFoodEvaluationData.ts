import { useMemo } from 'react';

import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { useCalculatedAttributesForFood } from '@/data/foodItems/useCalculatedAttributesForFood';

import { getParsedIngredientsDescription } from './getParsedIngredientsDescription';

/** What the backend and the food's own package say of it. */
export function useFoodEvaluationData({
  barcode,
  brand,
  ingredientsDescription,
  macros,
  name,
}: FoodItemResult) {
  const statement = useMemo(
    () => getParsedIngredientsDescription(ingredientsDescription),
    [ingredientsDescription],
  );
  const { data, error, isLoading } = useCalculatedAttributesForFood({
    macros,
    orderedIngredients: statement.ingredients.map((ingredient) => ingredient.name),
    ingredientsDescription,
    brandName: brand,
    foodName: name,
    barcode,
  });
  return {
    ...statement,
    attributes: data?.getCalculatedAttributesForFood?.attributes ?? [],
    isLoadingCalculatedAttributes: isLoading,
    error,
  };
}
