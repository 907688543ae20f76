import { graphql } from '@/data/gql';

export const GetAllPastChallenges = graphql(`
  query GetAllPastChallenges($input: GetAllPastChallengesInput) {
    getAllPastChallenges(input: $input) {
      challenges {
        challengeId
        challengeName
        goal
        startDate
        endDate
        suggestions
        incentives
        adherenceDescription
        dailyRequirements
        dailyAdherenceByDay {
          dateKey
          adherence {
            dailyRequirement
            achieved
            requirements {
              requirement
              achieved
            }
          }
        }
        daysMet
        daysRequired
        promoCode
      }
      totalCount
      hasMore
    }
  }
`);
