import { graphql } from '@/data/gql';

export const UpdateLogs = graphql(`
  mutation UpdateLogs($input: UpdateEntryInputs!) {
    updateEntry(input: $input)
  }
`);
