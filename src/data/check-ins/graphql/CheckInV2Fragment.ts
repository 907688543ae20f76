/*
 * Selects a check-in with its questions, for other fragments to nest.
 */
import { graphql } from '@/data/gql';

export const CheckInV2Fragment = graphql(`
  fragment CheckInV2Fragment on CheckInV2 {
    id
    title
    type
    subType
    category
    questions {
      ...QuestionFragment
    }
  }
`);
