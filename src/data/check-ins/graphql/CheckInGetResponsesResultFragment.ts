/*
 * Selects an answer as the responses query and the update return it, with the fields of
 * CheckInAnswerV2Fragment.
 */
import { graphql } from '@/data/gql';

export const CheckInGetResponsesResultFragment = graphql(`
  fragment CheckInGetResponsesResultFragment on CheckInGetResponsesResult {
    id
    questionId
    submittedAt
    numericAnswer
    textAnswer
    scheduledCheckInId
    checkIn {
      ...CheckInV2Fragment
    }
  }
`);
