/*
 * Sends a new machine state for a health log to the backend in a traced request. The answer names
 * the log and its state, so a caller can compare it with what was sent.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { graphql } from '@/data/gql';
import type { UpdateHealthLogMachineStateInput } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

export const UpdateHealthLogMachineState = graphql(`
  mutation UpdateHealthLogMachineState($input: UpdateHealthLogMachineStateInput!) {
    updateHealthLogMachineState(input: $input) {
      healthLogId
      machineState
    }
  }
`);

export const updateHealthLogMachineStateMutation = tracer.wrap(
  'updateHealthLogMachineStateMutation',
  (input: UpdateHealthLogMachineStateInput) =>
    graphqlRequestClient.request(UpdateHealthLogMachineState, { input }),
);
