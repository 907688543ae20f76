import { graphql } from '@/data/gql';

export const UpdateFoodLogWithMacros = graphql(`
  mutation UpdateFoodLogWithMacros($input: UpdateFoodLogInput!) {
    updateFoodEntryWithMacros(input: $input)
  }
`);
