/*
 * Queries the member's answers, in the same form that an update returns.
 */
import { graphql } from '@/data/gql';

export const CheckInGetUserResponsesV2 = graphql(`
  query CheckInGetUserResponsesV2($input: GetCheckInInputV2!) {
    checkInGetUserResponsesV2(input: $input) {
      ...CheckInGetResponsesResultFragment
    }
  }
`);
