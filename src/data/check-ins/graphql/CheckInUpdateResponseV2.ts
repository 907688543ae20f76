/*
 * Changes an existing answer and returns it as the responses query would.
 */
import { graphql } from '@/data/gql';

export const CheckInUpdateResponseV2 = graphql(`
  mutation CheckInUpdateResponseV2($input: CheckInUpdateResponseInput!) {
    checkInUpdateResponseV2(input: $input) {
      ...CheckInGetResponsesResultFragment
    }
  }
`);
