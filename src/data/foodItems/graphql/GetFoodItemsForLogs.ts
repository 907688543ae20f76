/*
 * Reads the items of several logs in one request. Each item carries its `logId`, by which it can
 * be matched to its meal.
 */
import { graphql } from '@/data/gql';

export const GetFoodItemsForLogs = graphql(`
  query GetFoodItemsForLogs($logIds: [String!]!) {
    getFoodItemsForLogs(logIds: $logIds) {
      foodItemId
      logId
      displayName
      name
      ingredients
      macros
      metadata
      provider
      providerId
      sourceType
      unit
      quantity
      barcode
      massGrams
    }
  }
`);
