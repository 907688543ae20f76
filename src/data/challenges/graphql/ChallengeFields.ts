/*
 * The challenge fields for queries to share, among them the dates, daily adherence and counts from
 * which `getChallengeProgress` works out the progress.
 */
import { graphql } from '@/data/gql';

export const ChallengeFields = graphql(`
  fragment ChallengeFields on Challenge {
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
`);
