import { graphql } from '@/data/gql';

export const GetFoodItems = graphql(`
  query GetFoodItems {
    getUserFoodItems {
      userId
      userFoodItemId
      name
      displayName
      macros
      metadata
      sourceProvider
      sourceProviderId
      quantity
      unit
      massGrams
      ingredients
      barcode
      updatedAt
      createdAt
    }
  }
`);
