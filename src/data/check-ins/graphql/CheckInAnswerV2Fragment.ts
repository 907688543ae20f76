/*
 * Selects an answer in the form that creating one returns, check-in included.
 */
import { graphql } from '@/data/gql';

export const CheckInAnswerV2Fragment = graphql(`
  fragment CheckInAnswerV2Fragment on CheckInAnswerV2 {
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
