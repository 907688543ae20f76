import { graphql } from '@/data/gql';

export const GetChallengeAdherenceById = graphql(`
  query GetChallengeAdherenceById($input: GetChallengeAdherenceByIdInput!) {
    getChallengeAdherenceById(input: $input) {
      challengeId
      challengeName
      goal
      startDate
      endDate
      incentives
      adherenceDescription
      suggestions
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
  }
`);
