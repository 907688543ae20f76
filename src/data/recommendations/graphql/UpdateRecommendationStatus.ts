/*
 * Sends a new status; the input is required.
 */
import { graphql } from '@/data/gql';

export const UpdateRecommendationStatus = graphql(`
  mutation UpdateRecommendationStatus($input: UpdateRecommendationStatusInput!) {
    updateRecommendationStatus(input: $input)
  }
`);
