/*
 * Queries the configured check-ins under their client date. The fragment is declared in the same
 * document and has the questions under content, where CheckInV2Fragment has them under questions.
 */
import { graphql } from '@/data/gql';

export const GetCheckInsForUserV2 = graphql(`
  query GetCheckInsForUserV2($input: GetCheckInInputV2!) {
    getCheckInsForUserV2(input: $input) {
      clientDate
      checkIns {
        ...ConfiguredCheckInFragment
      }
    }
  }

  fragment ConfiguredCheckInFragment on ConfiguredCheckIn {
    scheduledCheckInId
    checkInId
    title
    subType
    category
    type
    activeAt
    expiresAt
    isComplete
    content {
      id
      text
      config {
        options {
          label
          value
        }
      }
    }
  }
`);
