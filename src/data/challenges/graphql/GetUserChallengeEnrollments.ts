/*
 * Asks in one request for the completed, the active and the upcoming challenge, with the same
 * fields for the three.
 */
import { graphql } from '@/data/gql';

export const GetUserChallengeEnrollments = graphql(`
  query GetUserChallengeEnrollments {
    getUserChallengeEnrollments {
      completedChallenge {
        ...ChallengeFields
        promoCode
      }
      activeChallenge {
        ...ChallengeFields
        promoCode
      }
      upcomingChallenge {
        ...ChallengeFields
        promoCode
      }
    }
  }
`);
