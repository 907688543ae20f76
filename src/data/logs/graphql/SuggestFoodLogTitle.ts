import { graphql } from '@/data/gql';

export const SuggestFoodLogTitle = graphql(`
  mutation SuggestFoodLogTitle($foodItemNames: [String!]!) {
    suggestFoodLogTitle(foodItemNames: $foodItemNames)
  }
`);
