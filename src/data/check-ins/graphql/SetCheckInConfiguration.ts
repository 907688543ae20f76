/*
 * Sends a list of configurations at once; the result has no subfields.
 */
import { graphql } from '@/data/gql';

export const SetCheckInConfiguration = graphql(`
  mutation SetCheckInConfiguration($input: [SetCheckInConfigurationInput!]!) {
    setCheckInConfiguration(input: $input)
  }
`);
