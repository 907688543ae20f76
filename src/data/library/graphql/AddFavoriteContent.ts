/*
 * Mutation that adds content to the favourites and answers without subfields.
 */
import { graphql } from '@/data/gql';

export const AddFavoriteContent = graphql(`
  mutation AddFavoriteContent($input: ContentActionInput!) {
    addFavoriteContent(input: $input)
  }
`);
