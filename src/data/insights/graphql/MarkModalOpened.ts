/*
 * Sent by markModalOpened, which then invalidates the date-range queries.
 */
import { graphql } from '@/data/gql';

export const MarkModalOpened = graphql(`
  mutation MarkModalOpened($id: String!) {
    markModalOpened(feedId: $id)
  }
`);
