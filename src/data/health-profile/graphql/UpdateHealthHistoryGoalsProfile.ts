/*
 * Saves answers and brings the profile back in the fields that the query reads.
 */
import { graphql } from '@/data/gql';

export const UpdateHealthHistoryGoalsProfile = graphql(`
  mutation UpdateHealthHistoryGoalsProfile($input: UpdateHealthHistoryGoalsProfileInput!) {
    updateHealthHistoryGoalsProfile(input: $input) {
      ...HealthProfileFields
    }
  }
`);
