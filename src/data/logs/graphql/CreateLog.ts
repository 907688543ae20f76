import { graphql } from '@/data/gql';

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
