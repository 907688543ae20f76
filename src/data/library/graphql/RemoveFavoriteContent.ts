/*
 * Counterpart of AddFavoriteContent, which takes the same type of input.
 */
import { graphql } from '@/data/gql';

export const RemoveFavoriteContent = graphql(`
  mutation RemoveFavoriteContent($input: ContentActionInput!) {
    removeFavoriteContent(input: $input)
  }
`);
