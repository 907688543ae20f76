/*
 * Takes no variables, so those who read it share one cached list.
 */
import { graphql } from '@/data/gql';

export const UserLibraryContentInteractions = graphql(`
  query userLibraryContentInteractions {
    userLibraryContentInteractions {
      slug
      viewedAt
      rating
      ratedAt
      bookmarkedAt
    }
  }
`);
