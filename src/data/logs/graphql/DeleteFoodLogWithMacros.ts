import { graphql } from '@/data/gql';

export const DeleteFoodLogWithMacros = graphql(`
  mutation DeleteFoodLogWithMacros($id: String!) {
    deleteFoodEntryWithMacros(id: $id)
  }
`);
