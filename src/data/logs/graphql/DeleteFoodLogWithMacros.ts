/*
 * Deletes a food log with macros by its id, through a mutation of its own beside the general
 * `deleteEntry`.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { graphql } from '@/data/gql';
import { tracer } from '@/lib/instrumentation/tracer';

export const DeleteFoodLogWithMacros = graphql(`
  mutation DeleteFoodLogWithMacros($id: String!) {
    deleteFoodEntryWithMacros(id: $id)
  }
`);

export const deleteFoodLogWithMacrosMutation = tracer.wrap('deleteFoodLogWithMacrosMutation', (id: string) =>
  graphqlRequestClient.request(DeleteFoodLogWithMacros, { id }),
);
