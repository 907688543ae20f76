/*
 * Asks how the job of an image detection stands. The answer is one of three types, told apart by
 * `__typename`: foods come only with success and a reason only with failure.
 */
import { graphql } from '@/data/gql';

export const GetStatusOfDetectFoodItemsFromBase64ImageRequest = graphql(`
  query GetStatusOfDetectFoodItemsFromBase64ImageRequest($jobId: String!) {
    getStatusOfDetectFoodItemsFromBase64ImageRequest(jobId: $jobId) {
      __typename
      ... on SuccessfulImageDetectionResult {
        jobId
        status
        foodItems {
          ...AiFoodItemFields
          sourceType
        }
      }
      ... on FailedImageDetectionResult {
        jobId
        status
        reason
      }
      ... on ProcessingImageDetectionResult {
        jobId
        status
      }
    }
  }
`);
