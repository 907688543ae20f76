/*
 * Sets a bookmark on the content with this slug and reads back only the bookmark's time.
 */
import { graphql } from '@/data/gql';

export const UpsertUserLibraryContentInteractionsRecordBookmark = graphql(`
  mutation upsertUserLibraryContentInteractionsRecordBookmark($slug: String!) {
    upsertUserLibraryContentInteractionsRecordBookmark(input: { slug: $slug }) {
      bookmarkedAt
    }
  }
`);
