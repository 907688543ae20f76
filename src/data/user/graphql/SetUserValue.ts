/*
 * Stores one user value, whose key and value travel together in the input.
 */
import { graphql } from '@/data/gql';

export const SetUserValue = graphql(`
  mutation SetUserValue($input: UserValueSet!) {
    setUserValue(input: $input)
  }
`);
