/*
 * Turns a written meal description into food items through an analysis job on the backend. The
 * exported function refuses a blank text, then picks one of two helpers by provider. Both hand
 * analyseMeal the call that starts the job, the function that follows it by its id and the texts
 * for the ways it can end badly.
 */
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { NutrientsProvider } from '@/data/gql/enums';

import { analyseMeal } from './analyseMeal';
import { getErrorMessageForReason } from './getErrorMessageForReason';
import {
  getStatusOfParseMealDescriptionIntoFoodItemsRequest,
  requestParseMealDescriptionIntoFoodItems,
} from './mealDescriptionRequests';

/**
 * The status of a job is asked for in the same way whichever provider was named at its start, so
 * both helpers share this.
 */
const DESCRIPTION = {
  follow: getStatusOfParseMealDescriptionIntoFoodItemsRequest,
  texts: {
    notStarted: 'Could not connect to the food analysis service. Please check your connection and try again.',
    noItems:
      'Unable to determine specific items from that description. Please try again later, or try adding more details.',
    failed: getErrorMessageForReason,
  },
};

const fetchFoodItemsFromOpenAiForMealDescription = (description: string, isRecipe: boolean) =>
  analyseMeal({
    ...DESCRIPTION,
    source: 'OpenAI',
    place: 'useLoggingWithMacrosState.addItemsFromDescription',
    // Wrapped in a function, so that analyseMeal decides when the request goes out.
    request: () => requestParseMealDescriptionIntoFoodItems(description, NutrientsProvider.OpenAi, isRecipe),
  });

const fetchFoodItemsFromNutritionixForMealDescription = (description: string, isRecipe: boolean) =>
  analyseMeal({
    ...DESCRIPTION,
    source: 'Nutritionix',
    place: 'fetchFoodItemsFromNutritionixForMealDescription',
    request: () =>
      requestParseMealDescriptionIntoFoodItems(description, NutrientsProvider.Nutritionix, isRecipe),
  });

/** Lets the backend's AI turn what the member writes into foods. */
export async function getFoodItemResultsForMealDescription(
  description: string,
  provider: NutrientsProvider,
  isRecipe = false,
): Promise<FoodItemResult[]> {
  // Spaces and line breaks alone count as empty, but a text that passes is sent on untrimmed. In
  // an async function this throw reaches the caller as a rejected promise.
  if (!description.trim())
    throw new Error('No description provided. Please enter a description of your meal and try again.');
  // Anything other than OpenAi ends up at Nutritionix.
  return provider === NutrientsProvider.OpenAi
    ? fetchFoodItemsFromOpenAiForMealDescription(description, isRecipe)
    : fetchFoodItemsFromNutritionixForMealDescription(description, isRecipe);
}
