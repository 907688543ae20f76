/*
 * The answer is one bare value, with no fields to pick.
 */
import { graphql } from '@/data/gql';

export const CreateAdhocCgmOrder = graphql(`
  mutation CreateAdhocCgmOrder($input: CgmOrderInput!) {
    createAdhocCgmOrder(input: $input)
  }
`);
