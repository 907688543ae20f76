/*
 * Hands in a described meal or recipe and gets a job id to ask about later. Only the description
 * is required.
 */
import { graphql } from '@/data/gql';

export const RequestParseMealDescriptionIntoFoodItems = graphql(`
  query RequestParseMealDescriptionIntoFoodItems(
    $description: String!
    $provider: NutrientsProvider
    $isRecipe: Boolean
  ) {
    requestParseMealDescriptionIntoFoodItems(
      description: $description
      provider: $provider
      isRecipe: $isRecipe
    ) {
      jobId
      status
    }
  }
`);
