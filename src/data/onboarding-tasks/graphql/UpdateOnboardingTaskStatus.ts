/*
 * Changes the status of one task and gets the whole list back, in the shape that the query stores
 * in the cache.
 */
import { graphql } from '@/data/gql';

export const UpdateOnboardingTaskStatus = graphql(`
  mutation UpdateOnboardingTaskStatus(
    $taskType: OnboardingTaskType!
    $status: OnboardingTaskInputStatus!
    $supportedTaskTypes: [OnboardingTaskType!]
  ) {
    updateOnboardingTaskStatus(
      taskType: $taskType
      status: $status
      supportedTaskTypes: $supportedTaskTypes
    ) {
      ...OnboardingTasksResponseFields
    }
  }
`);
