/*
 * Sets a whole-number rating on the content with this slug and reads back the rating and its time.
 */
import { graphql } from '@/data/gql';

export const UpsertUserLibraryContentInteractionsRecordRating = graphql(`
  mutation upsertUserLibraryContentInteractionsRecordRating($slug: String!, $rating: Int!) {
    upsertUserLibraryContentInteractionsRecordRating(input: { slug: $slug, rating: $rating }) {
      rating
      ratedAt
    }
  }
`);
