import { graphql } from '@/data/gql';

export const DeleteLog = graphql(`
  mutation DeleteLog($id: String!) {
    deleteEntry(id: $id)
  }
`);
