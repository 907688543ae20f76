/*
 * Creates an answer and reads it back through CheckInAnswerV2Fragment.
 */
import { graphql } from '@/data/gql';

export const CheckInCreateResponseV2 = graphql(`
  mutation CheckInCreateResponseV2($input: CheckInCreateResponseInputV2!) {
    checkInCreateResponseV2(input: $input) {
      ...CheckInAnswerV2Fragment
    }
  }
`);
