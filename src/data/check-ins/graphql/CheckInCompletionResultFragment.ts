/*
 * Selects the completion of one client date with its check-in states.
 */
import { graphql } from '@/data/gql';

export const CheckInCompletionResultFragment = graphql(`
  fragment CheckInCompletionResultFragment on CheckInCompletionResult {
    clientDate
    checkInStatus {
      ...CheckInStateFragment
    }
  }
`);
