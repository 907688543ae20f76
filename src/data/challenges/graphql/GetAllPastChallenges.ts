/*
 * Asks for one page of past challenges, together with the total and whether more follow.
 */
import { graphql } from '@/data/gql';

export const GetAllPastChallenges = graphql(`
  query GetAllPastChallenges($input: GetAllPastChallengesInput) {
    getAllPastChallenges(input: $input) {
      challenges {
        ...ChallengeFields
        promoCode
      }
      totalCount
      hasMore
    }
  }
`);
