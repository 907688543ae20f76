/*
 * Query for the favourite content, which is answered without subfields.
 */
import { graphql } from '@/data/gql';

export const GetFavoriteContent = graphql(`
  query GetFavoriteContent {
    favoriteContent
  }
`);
