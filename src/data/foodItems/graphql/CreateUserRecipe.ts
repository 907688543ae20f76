/*
 * Saves a new recipe and returns it with ingredients and ids.
 */
import { graphql } from '@/data/gql';

export const CreateUserRecipe = graphql(`
  mutation CreateUserRecipe($input: NewRecipeInput!) {
    createRecipe(input: $input) {
      ...UserRecipeFields
    }
  }
`);
