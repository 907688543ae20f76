import { graphql } from '@/data/gql';

export const GetActiveUserRecipes = graphql(`
  query GetActiveUserRecipes {
    getActiveRecipes {
      recipeId
      displayName
      quantity
      massGrams
      metadata
      userFoodItems {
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
  }
`);
