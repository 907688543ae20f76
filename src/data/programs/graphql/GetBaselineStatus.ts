/*
 * `BaselineStatus` is derived from this result: the day counts and minimums feed the percentage,
 * `complete` and `dateCompleted` decide on the card.
 */
import { graphql } from '@/data/gql';

export const GetBaselineStatus = graphql(`
  query GetBaselineStatus {
    getBaselineStatus {
      complete
      dateCompleted
      logging {
        complete
        daysCompleted
        daysUnderLogged
        daysNoLogs
        minimumDaysRequired
      }
      glucose {
        complete
        daysCompleted
        daysPartialGlucose
        daysNoGlucose
        minimumDaysRequired
      }
      labs {
        complete
        mostRecentLabsDate
      }
    }
  }
`);
