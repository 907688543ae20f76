/*
 * Sent as a mutation in spite of its `get`. Each attribute comes with its explanation and the
 * ingredients behind it.
 */
import { graphql } from '@/data/gql';

export const GetCalculatedAttributesForFood = graphql(`
  mutation GetCalculatedAttributesForFood($input: CalculatedAttributesForFoodInput!) {
    getCalculatedAttributesForFood(input: $input) {
      foodEvaluationId
      attributes {
        displayName
        explainer
        sourceIngredients
      }
    }
  }
`);
