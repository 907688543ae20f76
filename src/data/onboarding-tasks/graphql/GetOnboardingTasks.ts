/*
 * Asks for the set-up tasks, limited to the task types the caller passes.
 */
import { graphql } from '@/data/gql';

export const GetOnboardingTasks = graphql(`
  query GetOnboardingTasks($supportedTaskTypes: [OnboardingTaskType!]) {
    onboardingTasks(supportedTaskTypes: $supportedTaskTypes) {
      ...OnboardingTasksResponseFields
    }
  }
`);
