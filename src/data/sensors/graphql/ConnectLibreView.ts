/*
 * A refusal comes as `success` and `error` within a normal answer.
 */
import { graphql } from '@/data/gql';

export const ConnectLibreView = graphql(`
  mutation ConnectLibreView($input: ConnectLibreViewInput) {
    connectLibreView(input: $input) {
      success
      error
    }
  }
`);
