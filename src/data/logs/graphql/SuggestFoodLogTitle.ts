import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { graphql } from '@/data/gql';
import { tracer } from '@/lib/instrumentation/tracer';

export const SuggestFoodLogTitle = graphql(`
  mutation SuggestFoodLogTitle($foodItemNames: [String!]!) {
    suggestFoodLogTitle(foodItemNames: $foodItemNames)
  }
`);

/** A title for a meal of these foods; null when the backend has none. */
export const suggestFoodLogTitleMutation = tracer.wrap(
  'suggestFoodLogTitleMutation',
  async (foodItemNames: string[]): Promise<string | null> =>
    (await graphqlRequestClient.request(SuggestFoodLogTitle, { foodItemNames })).suggestFoodLogTitle,
);
