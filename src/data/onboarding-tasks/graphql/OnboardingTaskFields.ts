/*
 * Selects what the app reads of one task; the OnboardingTask type follows this selection, screens
 * included.
 */
import { graphql } from '@/data/gql';

export const OnboardingTaskFields = graphql(`
  fragment OnboardingTaskFields on OnboardingTask {
    type
    title
    description
    note
    status
    notAvailableReason
    skippable
    requiredTaskTypes
    estimatedMinutes
    headerImageUrl
    actionButtonTitle
    actionButtonUrl
    screens {
      ...OnboardingTaskScreenFields
    }
  }
`);
