/*
 * Creates a log through the general `newEntry` mutation. Unlike the food mutations it gets the
 * stored entry back, though without the `state`, `machineState` and `updatedAt` that a pull
 * brings.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { graphql } from '@/data/gql';
import type { NewEntryInput } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

export const CreateLog = graphql(`
  mutation CreateLog($input: NewEntryInput!) {
    newEntry(input: $input) {
      id
      entry {
        id
        type
        note
        title
        userId
        timestamp
        endTimestamp
        imageKey
        payload {
          isStrenuous
          icon
        }
      }
    }
  }
`);

export const addLogMutation = tracer.wrap('addLogMutation', (input: NewEntryInput) =>
  graphqlRequestClient.request(CreateLog, { input }),
);
