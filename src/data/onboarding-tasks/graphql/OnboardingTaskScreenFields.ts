/*
 * Selects a task's questions, whose type and status decide the next route.
 */
import { graphql } from '@/data/gql';

export const OnboardingTaskScreenFields = graphql(`
  fragment OnboardingTaskScreenFields on OnboardingTaskScreen {
    id
    type
    title
    status
  }
`);
