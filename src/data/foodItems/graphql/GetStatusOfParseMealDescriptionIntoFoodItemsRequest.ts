/*
 * Asks how the job of a meal description stands. As with images, `__typename` tells success,
 * failure and processing apart, but no `sourceType` is selected for the foods here.
 */
import { graphql } from '@/data/gql';

export const GetStatusOfParseMealDescriptionIntoFoodItemsRequest = graphql(`
  query GetStatusOfParseMealDescriptionIntoFoodItemsRequest($jobId: String!) {
    getStatusOfParseMealDescriptionIntoFoodItemsRequest(jobId: $jobId) {
      __typename
      ... on SuccessfulMealDescriptionResult {
        jobId
        status
        foodItems {
          ...AiFoodItemFields
        }
      }
      ... on FailedMealDescriptionResult {
        jobId
        status
        reason
      }
      ... on ProcessingMealDescriptionResult {
        jobId
        status
      }
    }
  }
`);
