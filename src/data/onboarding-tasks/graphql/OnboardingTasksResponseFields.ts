/*
 * Selects tasks and progress alike for query and mutation, so both answers fit one cache entry.
 */
import { graphql } from '@/data/gql';

export const OnboardingTasksResponseFields = graphql(`
  fragment OnboardingTasksResponseFields on OnboardingTasksResponse {
    tasks {
      ...OnboardingTaskFields
    }
    totalSteps
    completedCount
    isComplete
    estimatedRemainingMinutes
  }
`);
