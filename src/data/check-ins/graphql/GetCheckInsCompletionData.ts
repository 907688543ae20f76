/*
 * Queries completion by client date, with the input type of the check-ins query.
 */
import { graphql } from '@/data/gql';

export const GetCheckInsCompletionData = graphql(`
  query GetCheckInsCompletionData($input: GetCheckInInputV2!) {
    getCheckInsCompletionData(input: $input) {
      ...CheckInCompletionResultFragment
    }
  }
`);
