/*
 * Takes the rating off the content with this slug and reads back its view and bookmark fields too.
 */
import { graphql } from '@/data/gql';

export const RemoveUserLibraryContentInteractionsRecordRating = graphql(`
  mutation removeUserLibraryContentInteractionsRecordRating($slug: String!) {
    removeUserLibraryContentInteractionsRecordRating(input: { slug: $slug }) {
      slug
      viewedAt
      rating
      ratedAt
      bookmarkedAt
    }
  }
`);
