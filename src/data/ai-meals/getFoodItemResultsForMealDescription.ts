import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { mapNutritionixGraphQLResultsToFoodItemResults } from '@/data/foodItems/nutritionixFoods';
import { NutrientsProvider } from '@/data/gql/enums';
import { logger } from '@/lib/instrumentation/logger';
import { withoutInput } from '@/lib/instrumentation/withoutInput';

import { getErrorMessageForReason, NO_ITEMS_FOUND } from './getErrorMessageForReason';
import { getFoodItemResultsFromOpenAiFoodItemResults } from './getFoodItemResultsFromOpenAiFoodItemResults';
import {
  getStatusOfParseMealDescriptionIntoFoodItemsRequest,
  requestParseMealDescriptionIntoFoodItems,
} from './mealDescriptionRequests';
import type { OpenAiFoodItemResult } from './pollAnalysis';

interface Source {
  provider: NutrientsProvider;
  /** As the reasons of failed analyses call it. */
  name: string;
  /** Under which log lines stand. */
  place: string;
  map: (items: readonly OpenAiFoodItemResult[]) => FoodItemResult[];
}

const fetchFrom =
  ({ map, name, place, provider }: Source) =>
  async (description: string, isRecipe: boolean): Promise<FoodItemResult[]> => {
    const jobId = await requestParseMealDescriptionIntoFoodItems(description, provider, isRecipe);
    if (!jobId) {
      logger.error(`[${place}] No job ID returned by the backend`);
      throw new Error(
        'Could not connect to the food analysis service. Please check your connection and try again.',
      );
    }
    const items = await getStatusOfParseMealDescriptionIntoFoodItemsRequest(jobId).catch((error) => {
      const reason = error instanceof Error ? withoutInput(error.message) : '';
      logger.error(`[${place}] Error getting items from ${name}`, { jobId, reason });
      throw new Error(getErrorMessageForReason(reason, name));
    });
    if (items.length) return map(items);
    logger.error(`[${place}] No items returned by ${name}`, { jobId });
    throw new Error(getErrorMessageForReason(NO_ITEMS_FOUND, name));
  };

const fetchFoodItemsFromOpenAiForMealDescription = fetchFrom({
  provider: NutrientsProvider.OpenAi,
  name: 'OpenAI',
  place: 'useLoggingWithMacrosState.addItemsFromDescription',
  map: getFoodItemResultsFromOpenAiFoodItemResults,
});
const fetchFoodItemsFromNutritionixForMealDescription = fetchFrom({
  provider: NutrientsProvider.Nutritionix,
  name: 'Nutritionix',
  place: 'fetchFoodItemsFromNutritionixForMealDescription',
  map: mapNutritionixGraphQLResultsToFoodItemResults,
});

/** Lets the backend's AI turn what the member writes into foods, at least one. It fails with words for the member. */
export async function getFoodItemResultsForMealDescription(
  description: string,
  provider: NutrientsProvider,
  isRecipe = false,
): Promise<FoodItemResult[]> {
  if (!description.trim())
    throw new Error('No description provided. Please enter a description of your meal and try again.');
  const fetchFoodItems =
    provider === NutrientsProvider.OpenAi
      ? fetchFoodItemsFromOpenAiForMealDescription
      : fetchFoodItemsFromNutritionixForMealDescription;
  return fetchFoodItems(description, isRecipe);
}
