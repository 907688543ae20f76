/*
 * Sends an `AsyncNewHealthLog` as a food log with macros and gets back only the log's id, so the
 * answer tells nothing of what the meal contains.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { graphql } from '@/data/gql';
import type { AsyncNewHealthLog } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

export const CreateAsyncFoodLogWithMacros = graphql(`
  mutation CreateAsyncFoodLogWithMacros($input: AsyncNewHealthLog!) {
    asyncNewHealthLogFoodWithMacros(input: $input) {
      healthLogId
    }
  }
`);

export const createAsyncFoodLogWithMacrosMutation = tracer.wrap(
  'createAsyncFoodLogWithMacrosMutation',
  (input: AsyncNewHealthLog) => graphqlRequestClient.request(CreateAsyncFoodLogWithMacros, { input }),
);
