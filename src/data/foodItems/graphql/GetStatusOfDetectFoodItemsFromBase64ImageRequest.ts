import { graphql } from '@/data/gql';

export const GetStatusOfDetectFoodItemsFromBase64ImageRequest = graphql(`
  query GetStatusOfDetectFoodItemsFromBase64ImageRequest($jobId: String!) {
    getStatusOfDetectFoodItemsFromBase64ImageRequest(jobId: $jobId) {
      __typename
      ... on SuccessfulImageDetectionResult {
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
