/*
 * Changes a stored food; the answer does not contain the food.
 */
import { graphql } from '@/data/gql';

export const UpdateUserFoodItem = graphql(`
  mutation UpdateUserFoodItem($input: UpdateUserFoodItemInput!) {
    updateUserFoodItem(input: $input)
  }
`);
