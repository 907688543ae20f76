/*
 * A recipe with its ingredients as full foods, to which it adds the timestamps.
 */
import { graphql } from '@/data/gql';

export const UserRecipeFields = graphql(`
  fragment UserRecipeFields on UserRecipe {
    recipeId
    displayName
    quantity
    massGrams
    metadata
    userFoodItems {
      ...UserFoodItemFields
      updatedAt
      createdAt
    }
  }
`);
