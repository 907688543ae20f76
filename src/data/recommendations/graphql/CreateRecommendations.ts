/*
 * A mutation that takes no input and selects no fields.
 */
import { graphql } from '@/data/gql';

export const CreateRecommendations = graphql(`
  mutation CreateRecommendations {
    createRecommendations
  }
`);
