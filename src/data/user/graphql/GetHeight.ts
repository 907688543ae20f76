/*
 * Reads one height, whose number sits two levels down, at getHeight.value.value.
 */
import { graphql } from '@/data/gql';

export const GetHeight = graphql(`
  query GetHeight {
    getHeight {
      clientDate
      value {
        time
        value
      }
    }
  }
`);
