import { FoodDatabaseHttpError } from '@/lib/food-database/FoodDatabaseHttpError';
import { nutritionixClient } from '@/lib/food-database/nutritionixClient';
import type { NutritionixFood } from '@/lib/food-database/NutritionixFood';
import { logger } from '@/lib/instrumentation/logger';

import type { FoodItemResult } from './FoodItemResult';
import { mapNutritionixFoodItemToFoodItemResult } from './nutritionixFoods';

const NO_RESULTS_FOUND_ERROR_MESSAGE = 'No results found';
const MOST_ALTERNATIVES = 10;

export const isWithoutResults = (error: unknown): boolean =>
  error instanceof Error && error.message === NO_RESULTS_FOUND_ERROR_MESSAGE;

/** The food database refuses a sentence in which it finds no food. */
const isUnknownFood = (error: unknown): boolean =>
  error instanceof Error && error.cause instanceof FoodDatabaseHttpError && error.cause.status === 404;

/** Logs a lookup that failed, without the food, and hands the failure on. To find nothing is none to log. */
async function reporting<Result>(line: string, look: () => Promise<Result>) {
  try {
    return await look();
  } catch (error) {
    if (!isWithoutResults(error)) logger.error(line, { error });
    throw error;
  }
}

/** Foods that go by a similar name, with all that the food database knows of them. */
export const fetchAlternativeFoodItemsForFoodName = (foodName: string): Promise<FoodItemResult[]> =>
  reporting('[fetchAlternativeFoodItemsForFoodName] Error fetching alternatives', async () => {
    const hits = await nutritionixClient.getInstantSearchResults(foodName, {
      includeBranded: true,
      includeCommon: true,
    });
    if (hits.length === 0) throw new Error(NO_RESULTS_FOUND_ERROR_MESSAGE);

    const found: FoodItemResult[] = [];
    for (const { food_name: name, nix_item_id: id } of hits.slice(0, MOST_ALTERNATIVES)) {
      try {
        const { foods } = await (id
          ? nutritionixClient.getItemByNixItemId(id)
          : nutritionixClient.getFoodDetailsForNaturalInput(name));
        if (foods?.[0]) found.push(mapNutritionixFoodItemToFoodItemResult(foods[0], !id));
      } catch (error) {
        logger.warn('[fetchAlternativeFoodItemsForFoodName] Error fetching full details for item', { error });
      }
    }
    return found;
  });

function mapIngredient(operation: string, food: NutritionixFood): FoodItemResult[] {
  try {
    return [mapNutritionixFoodItemToFoodItemResult(food, !food.nix_item_id)];
  } catch (error) {
    logger.warn(`[${operation}] Error mapping food item`, { error });
    return [];
  }
}

/** The food database reads plain language, so it can be asked what is in a food. */
const ingredientLookup = (operation: string, kind: string, question: string) => (foodName: string) =>
  reporting(`[${operation}] Error fetching ${kind} ingredients`, async () => {
    const { foods } = await nutritionixClient
      .getFoodDetailsForNaturalInput(`${question} ${foodName}`)
      .catch((error: unknown) => {
        if (isUnknownFood(error)) return { foods: [] };
        throw error;
      });
    if (!foods?.length) throw new Error(NO_RESULTS_FOUND_ERROR_MESSAGE);
    return foods.flatMap((food) => mapIngredient(operation, food));
  });

export const fetchKnownIngredientFoodItemsForRefCode = ingredientLookup(
  'fetchKnownIngredientFoodItemsForRefCode',
  'known',
  'ingredients in',
);

export const fetchPossibleIngredientFoodItemsForFoodName = ingredientLookup(
  'fetchPossibleIngredientFoodItemsForFoodName',
  'possible',
  'common ingredients in',
);
