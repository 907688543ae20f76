/*
 * Changes a recipe; only its id comes back, not its content.
 */
import { graphql } from '@/data/gql';

export const UpdateUserRecipe = graphql(`
  mutation UpdateUserRecipe($input: UpdateRecipeInput!) {
    updateRecipe(input: $input) {
      recipeId
    }
  }
`);
