/*
 * Queries the default check-ins for one input; getDefaultCheckInConfigurationQuery sends it and
 * unwraps the reply.
 */
import { graphql } from '@/data/gql';

export const GetDefaultCheckInConfiguration = graphql(`
  query GetDefaultCheckInConfiguration($input: GetDefaultCheckInConfigInput!) {
    getDefaultCheckInConfiguration(input: $input) {
      ...DefaultCheckInConfigurationFragment
    }
  }
`);
