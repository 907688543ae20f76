import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { mapNutritionixGraphQLResultsToFoodItemResults } from '@/data/foodItems/nutritionixFoods';
import { logger } from '@/lib/instrumentation/logger';

import { getFoodItemResultsFromOpenAiFoodItemResults } from './getFoodItemResultsFromOpenAiFoodItemResults';
import type { OpenAiFoodItemResult } from './pollAnalysis';

/** Who finds the nutrients, by the name that the reasons of failed analyses use. */
const MAPPERS = {
  OpenAI: getFoodItemResultsFromOpenAiFoodItemResults,
  Nutritionix: mapNutritionixGraphQLResultsToFoodItemResults,
};

interface Analysis {
  source: keyof typeof MAPPERS;
  /** Under which log lines stand. */
  place: string;
  /** Gives the id of the analysis, or nothing when none was started. */
  request: () => Promise<string | undefined>;
  follow: (jobId: string) => Promise<OpenAiFoodItemResult[]>;
  /** What the member reads when it has not worked. */
  texts: { notStarted: string; noItems: string; failed: (reason: string, source: string) => string };
}

/** Gives the foods that an analysis finds, at least one, or fails with words for the member. */
export async function analyseMeal(analysis: Analysis): Promise<FoodItemResult[]> {
  const { follow, place, request, source, texts } = analysis;
  const jobId = await request();
  if (!jobId) {
    logger.error(`[${place}] No job ID returned by the backend`);
    throw new Error(texts.notStarted);
  }
  const items = await follow(jobId).catch((error) => {
    const reason = error instanceof Error ? error.message : '';
    logger.error(`[${place}] Error getting items from ${source}`, { jobId, reason });
    throw new Error(texts.failed(reason, source));
  });
  if (!items.length) {
    logger.error(`[${place}] No items returned by ${source}`, { jobId });
    throw new Error(texts.noItems);
  }
  return MAPPERS[source](items);
}
