/*
 * Deletes a recipe by id; the answer has no subfields.
 */
import { graphql } from '@/data/gql';

export const DeleteUserRecipe = graphql(`
  mutation DeleteUserRecipe($id: String!) {
    deleteRecipe(id: $id)
  }
`);
