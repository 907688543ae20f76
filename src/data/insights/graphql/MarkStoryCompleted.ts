/*
 * Sent by markStoryCompleted, which invalidates no queries afterwards.
 */
import { graphql } from '@/data/gql';

export const MarkStoryCompleted = graphql(`
  mutation MarkStoryCompleted($id: String!) {
    markStoryCompleted(feedId: $id)
  }
`);
