/*
 * Sends a rating for the reply behind `traceId`; the comment may be left out.
 */
import { graphql } from '@/data/gql';

export const RateTideraGuideMessage = graphql(`
  mutation RateTideraGuideMessage($traceId: String!, $rating: Int!, $comment: String) {
    rateTideraGuideMessage(traceId: $traceId, rating: $rating, comment: $comment)
  }
`);
