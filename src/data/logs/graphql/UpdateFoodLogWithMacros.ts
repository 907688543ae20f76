/*
 * Sends one changed meal to the backend in a traced request. Callers get the whole response, with
 * the answer under updateFoodEntryWithMacros, not unwrapped as suggestFoodLogTitleMutation does
 * it.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { graphql } from '@/data/gql';
import type { UpdateFoodLogInput } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

export const UpdateFoodLogWithMacros = graphql(`
  mutation UpdateFoodLogWithMacros($input: UpdateFoodLogInput!) {
    updateFoodEntryWithMacros(input: $input)
  }
`);

export const updateFoodLogWithMacrosMutation = tracer.wrap(
  'updateFoodLogWithMacrosMutation',
  (input: UpdateFoodLogInput) => graphqlRequestClient.request(UpdateFoodLogWithMacros, { input }),
);
