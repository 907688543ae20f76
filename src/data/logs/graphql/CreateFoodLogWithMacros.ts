/*
 * Sends a finished meal to the backend in one request. The answer is a single value without
 * fields, so the stored log cannot be read from it.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { graphql } from '@/data/gql';
import type { NewFoodLogInput } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

export const CreateFoodLogWithMacros = graphql(`
  mutation CreateFoodLogWithMacros($input: NewFoodLogInput!) {
    newFoodEntryWithMacros(input: $input)
  }
`);

export const createFoodLogWithMacrosMutation = tracer.wrap(
  'createFoodLogWithMacrosMutation',
  (input: NewFoodLogInput) => graphqlRequestClient.request(CreateFoodLogWithMacros, { input }),
);
