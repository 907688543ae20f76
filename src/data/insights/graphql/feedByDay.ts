/*
 * One day of the feed with its entries; both getInsightsByDays queries spread it, and the UserFeed
 * type follows from it.
 */
import { graphql } from '@/data/gql';

export const feedByDay = graphql(`
  fragment feedByDay on FeedByDays {
    clientDate
    feed {
      id
      identifier
      activeAt
      content {
        ...UserFeedContentFields
      }
      firstClickedAt
      dismissedAt
      shouldSolicitFeedback
      modalDismissedAt
      category
      sourceId
    }
  }
`);
