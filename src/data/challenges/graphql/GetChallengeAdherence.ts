import { graphql } from '@/data/gql';

export const GetChallengeAdherence = graphql(`
  query GetChallengeAdherence($input: GetChallengeAdherenceInput!) {
    getChallengeAdherence(input: $input) {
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
    }
  }
`);
