/*
 * Starts the analysis of a meal description and follows it to its end. The first function sends
 * the text and gives back a job id. The second takes that id and lets pollAnalysis repeat the
 * status query until there are foods or a failure.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { GetStatusOfParseMealDescriptionIntoFoodItemsRequest } from '@/data/foodItems/graphql/GetStatusOfParseMealDescriptionIntoFoodItemsRequest';
import { RequestParseMealDescriptionIntoFoodItems } from '@/data/foodItems/graphql/RequestParseMealDescriptionIntoFoodItems';
import type { NutrientsProvider } from '@/data/gql/enums';

import { type OpenAiFoodItemResult, pollAnalysis } from './pollAnalysis';

/** Gives the id of the analysis, or nothing when none was started. */
export async function requestParseMealDescriptionIntoFoodItems(
  description: string,
  provider: NutrientsProvider,
  isRecipe = false,
): Promise<string | undefined> {
  const answer = await graphqlRequestClient.request(RequestParseMealDescriptionIntoFoodItems, {
    description,
    provider,
    isRecipe,
  });
  // An empty answer gives undefined here instead of throwing, so the caller has to check for an id
  // before it polls.
  return answer.requestParseMealDescriptionIntoFoodItems?.jobId;
}

export const getStatusOfParseMealDescriptionIntoFoodItemsRequest = (
  jobId: string,
): Promise<OpenAiFoodItemResult[]> =>
  pollAnalysis(async () => {
    // Runs afresh at each tick of pollAnalysis. A network error may reject here, as the polling
    // bears those for a while.
    const answer = await graphqlRequestClient.request(GetStatusOfParseMealDescriptionIntoFoodItemsRequest, {
      jobId,
    });
    return answer.getStatusOfParseMealDescriptionIntoFoodItemsRequest;
  });
