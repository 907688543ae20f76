/*
 * Selects what a check-in is and its counts of responses, dismissals and requirements.
 */
import { graphql } from '@/data/gql';

export const CheckInStateFragment = graphql(`
  fragment CheckInStateFragment on CheckInState {
    checkInId
    title
    category
    type
    subType
    amountResponded
    amountDismissed
    amountRequired
  }
`);
