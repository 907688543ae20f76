import { graphql } from '@/data/gql';

export const CreateFoodLogWithMacros = graphql(`
  mutation CreateFoodLogWithMacros($input: NewFoodLogInput!) {
    newFoodEntryWithMacros(input: $input)
  }
`);
