/*
 * Reads the foods, adding the timestamps that the shared fragment lacks.
 */
import { graphql } from '@/data/gql';

export const GetFoodItems = graphql(`
  query GetFoodItems {
    getUserFoodItems {
      ...UserFoodItemFields
      updatedAt
      createdAt
    }
  }
`);
