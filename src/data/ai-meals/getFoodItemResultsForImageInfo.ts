/*
 * Turns a photo of a meal into food results. The photo is first made into base64, then one of two
 * thin wrappers hands it to analyseMeal, which starts the analysis, follows it by its job id and
 * maps the items. Both wrappers share PHOTO for the polling and the member's texts and differ in
 * source, log place and requested provider.
 */
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { NutrientsProvider } from '@/data/gql/enums';
import type { LogImageInfo } from '@/data/images/LogImageInfo';

import { analyseMeal } from './analyseMeal';
import { getBase64ImageFromImageInfo } from './getBase64ImageFromImageInfo';
import {
  getStatusOfDetectFoodItemsFromBase64ImageRequest,
  requestDetectFoodItemsFromBase64Image,
} from './mealPhotoRequests';

const FAILED = 'An unknown error has occurred. Please try again later.';
const TOO_LATE = 'Could not get a timely response from the food provider. Please try again later.';

const PHOTO = {
  follow: getStatusOfDetectFoodItemsFromBase64ImageRequest,
  texts: {
    notStarted: FAILED,
    noItems:
      'Unable to determine specific items from the image. Please try again later, or try a different image/angle.',
    // analyseMeal passes its own source in, so the same test fits both providers. Every other
    // reason gets the general text.
    failed: (reason: string, source: string) =>
      reason === `Could not get response from ${source}` ? TOO_LATE : FAILED,
  },
};

const fetchFoodItemsFromOpenAiForBase64MealImage = (base64Image: string) =>
  analyseMeal({
    ...PHOTO,
    source: 'OpenAI',
    place: 'fetchFoodItemsFromOpenAiForBase64MealImage',
    request: () => requestDetectFoodItemsFromBase64Image(base64Image),
  });

const fetchFoodItemsFromNutritionixForBase64MealImage = (base64Image: string) =>
  analyseMeal({
    ...PHOTO,
    source: 'Nutritionix',
    place: 'fetchFoodItemsFromNutritionixForBase64MealImage',
    // The provider asked for and the source above must agree, because source picks the mapper that
    // reads the items.
    request: () => requestDetectFoodItemsFromBase64Image(base64Image, NutrientsProvider.Nutritionix),
  });

/** Lets the backend's AI make out the foods in a photo. */
export async function getFoodItemResultsForImageInfo({
  imageInfo,
  provider,
}: {
  imageInfo: LogImageInfo;
  provider: NutrientsProvider;
}): Promise<FoodItemResult[]> {
  // Runs before analyseMeal, so a photo that cannot be read fails with its own error and none of
  // the texts above.
  const base64Image = await getBase64ImageFromImageInfo(imageInfo);
  // Any provider other than OpenAi takes the Nutritionix way.
  return provider === NutrientsProvider.OpenAi
    ? fetchFoodItemsFromOpenAiForBase64MealImage(base64Image)
    : fetchFoodItemsFromNutritionixForBase64MealImage(base64Image);
}
