/*
 * Does for a photo what the description requests do for a text: one call hands in the image and
 * yields a job id, the other polls that job until it has foods or has failed. Both kinds of job
 * share pollAnalysis and so its time limits.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { GetStatusOfDetectFoodItemsFromBase64ImageRequest } from '@/data/foodItems/graphql/GetStatusOfDetectFoodItemsFromBase64ImageRequest';
import { RequestDetectFoodItemsFromBase64Image } from '@/data/foodItems/graphql/RequestDetectFoodItemsFromBase64Image';
import type { NutrientsProvider } from '@/data/gql/enums';

import { type OpenAiFoodItemResult, pollAnalysis } from './pollAnalysis';

/** Gives the id of the analysis, or nothing when none was started. */
export async function requestDetectFoodItemsFromBase64Image(
  base64Image: string,
  provider?: NutrientsProvider,
): Promise<string | undefined> {
  // The image travels as text inside the mutation itself. Without a provider the variable is
  // undefined, and the choice is left to the backend.
  const answer = await graphqlRequestClient.request(RequestDetectFoodItemsFromBase64Image, {
    base64Image,
    provider,
  });
  return answer.requestDetectFoodItemsFromBase64Image?.jobId;
}

export const getStatusOfDetectFoodItemsFromBase64ImageRequest = (
  jobId: string,
): Promise<OpenAiFoodItemResult[]> =>
  pollAnalysis(async () => {
    const answer = await graphqlRequestClient.request(GetStatusOfDetectFoodItemsFromBase64ImageRequest, {
      jobId,
    });
    // Only the status object is passed on, since pollAnalysis tells success from failure by its
    // __typename.
    return answer.getStatusOfDetectFoodItemsFromBase64ImageRequest;
  });
