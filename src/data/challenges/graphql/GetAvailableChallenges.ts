/*
 * Asks which challenges are on offer. Beside the challenge itself, an offer carries its
 * requirement, whether that is met, and a reason for ineligibility.
 */
import { graphql } from '@/data/gql';

export const GetAvailableChallenges = graphql(`
  query GetAvailableChallenges($input: GetAvailableChallengesInput) {
    getAvailableChallenges(input: $input) {
      challenge {
        challengeId
        challengeName
        goal
        startDate
        endDate
        incentives
        adherenceDescription
        dailyRequirements
        daysMet
        daysRequired
        wasAbandoned
      }
      requirement
      type
      isMet
      ineligibleReason
    }
  }
`);
