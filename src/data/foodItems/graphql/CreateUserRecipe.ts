import { graphql } from '@/data/gql';

export const CreateUserRecipe = graphql(`
  mutation CreateUserRecipe($input: NewRecipeInput!) {
    createRecipe(input: $input) {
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
