/*
 * Deletes a food by id; the answer has no subfields.
 */
import { graphql } from '@/data/gql';

export const DeleteUserFoodItem = graphql(`
  mutation DeleteUserFoodItem($id: String!) {
    deleteUserFoodItem(id: $id)
  }
`);
