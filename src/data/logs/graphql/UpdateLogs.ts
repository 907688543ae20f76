/*
 * Sends one changed log to the backend in a traced request. The mutation takes a list, so
 * editLogMutation puts its entry into an array of one.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { graphql } from '@/data/gql';
import type { UpdateEntryInput } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

export const UpdateLogs = graphql(`
  mutation UpdateLogs($input: UpdateEntryInputs!) {
    updateEntry(input: $input)
  }
`);

export const editLogMutation = tracer.wrap('editLogMutation', (entry: UpdateEntryInput) =>
  graphqlRequestClient.request(UpdateLogs, { input: { entries: [entry] } }),
);
