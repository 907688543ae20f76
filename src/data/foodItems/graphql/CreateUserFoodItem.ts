/*
 * Saves a new food and returns it with its new id.
 */
import { graphql } from '@/data/gql';

export const CreateUserFoodItem = graphql(`
  mutation CreateUserFoodItem($input: NewUserFoodItemInput!) {
    newUserFoodItem(input: $input) {
      ...UserFoodItemFields
    }
  }
`);
