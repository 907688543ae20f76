/*
 * Sent by dismissInsightModal in storyMarks, which swallows a failure.
 */
import { graphql } from '@/data/gql';

export const DismissInsightModal = graphql(`
  mutation DismissInsightModal($id: String!) {
    dismissInsightModal(feedId: $id)
  }
`);
