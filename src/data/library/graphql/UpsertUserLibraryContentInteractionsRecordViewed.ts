/*
 * Records a view of the content with this slug and reads back only the view's time.
 */
import { graphql } from '@/data/gql';

export const UpsertUserLibraryContentInteractionsRecordViewed = graphql(`
  mutation upsertUserLibraryContentInteractionsRecordViewed($slug: String!) {
    upsertUserLibraryContentInteractionsRecordViewed(input: { slug: $slug }) {
      viewedAt
    }
  }
`);
