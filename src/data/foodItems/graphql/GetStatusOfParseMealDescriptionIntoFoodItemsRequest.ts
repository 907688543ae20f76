import { graphql } from '@/data/gql';

export const GetStatusOfParseMealDescriptionIntoFoodItemsRequest = graphql(`
  query GetStatusOfParseMealDescriptionIntoFoodItemsRequest($jobId: String!) {
    getStatusOfParseMealDescriptionIntoFoodItemsRequest(jobId: $jobId) {
      __typename
      ... on SuccessfulMealDescriptionResult {
        jobId
        status
        foodItems {
          id
          name
          brand
          servingUnit
          servingAmount
          servingMassGrams
          macros {
            ...ComprehensiveMacros
          }
          iconUrl
          barcode
          ingredientsDescription
          isCommonFood
          servingSizes {
            quantity
            unitName
          }
          servingUnits {
            unitName
            value
          }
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
