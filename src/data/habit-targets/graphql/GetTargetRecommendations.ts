/*
 * Asks for the recommended target of each metric, without any variables.
 */
import { graphql } from '@/data/gql';

export const GetTargetRecommendations = graphql(`
  query GetTargetRecommendations {
    getCurrentHabitTargetRecommendations {
      metricType
      recommendation
    }
  }
`);
