/*
 * Takes no input, and answers in the same shape as the linking.
 */
import { graphql } from '@/data/gql';

export const DisconnectLibreView = graphql(`
  mutation DisconnectLibreView {
    disconnectLibreView {
      success
      error
    }
  }
`);
