/*
 * Takes the bookmark off the content with this slug and reads back its view and rating fields too.
 */
import { graphql } from '@/data/gql';

export const RemoveUserLibraryContentInteractionsRecordBookmark = graphql(`
  mutation removeUserLibraryContentInteractionsRecordBookmark($slug: String!) {
    removeUserLibraryContentInteractionsRecordBookmark(input: { slug: $slug }) {
      slug
      viewedAt
      rating
      ratedAt
      bookmarkedAt
    }
  }
`);
