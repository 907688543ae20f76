/*
 * Deletes a log by its id through the general `deleteEntry` mutation; the answer has no fields to
 * select.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { graphql } from '@/data/gql';
import { tracer } from '@/lib/instrumentation/tracer';

export const DeleteLog = graphql(`
  mutation DeleteLog($id: String!) {
    deleteEntry(id: $id)
  }
`);

export const deleteLogMutation = tracer.wrap('deleteLogMutation', (id: string) =>
  graphqlRequestClient.request(DeleteLog, { id }),
);
