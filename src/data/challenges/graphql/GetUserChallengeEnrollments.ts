import { graphql } from '@/data/gql';

export const GetUserChallengeEnrollments = graphql(`
  query GetUserChallengeEnrollments {
    getUserChallengeEnrollments {
      completedChallenge {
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
      activeChallenge {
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
      upcomingChallenge {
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
    }
  }
`);
