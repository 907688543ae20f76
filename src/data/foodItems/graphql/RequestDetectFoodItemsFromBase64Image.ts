/*
 * Hands in an image and gets a job id, not foods; the status query fetches those later.
 */
import { graphql } from '@/data/gql';

export const RequestDetectFoodItemsFromBase64Image = graphql(`
  query RequestDetectFoodItemsFromBase64Image($base64Image: String!, $provider: NutrientsProvider) {
    requestDetectFoodItemsFromBase64Image(base64Image: $base64Image, provider: $provider) {
      jobId
      status
    }
  }
`);
