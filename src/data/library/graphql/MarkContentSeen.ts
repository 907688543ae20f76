/*
 * Mutation that marks content as seen, with the favourites' input type.
 */
import { graphql } from '@/data/gql';

export const MarkContentSeen = graphql(`
  mutation MarkContentSeen($input: ContentActionInput!) {
    markContentSeen(input: $input)
  }
`);
