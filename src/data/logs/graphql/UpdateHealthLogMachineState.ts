import { graphql } from '@/data/gql';

export const UpdateHealthLogMachineState = graphql(`
  mutation UpdateHealthLogMachineState($input: UpdateHealthLogMachineStateInput!) {
    updateHealthLogMachineState(input: $input) {
      healthLogId
      machineState
    }
  }
`);
