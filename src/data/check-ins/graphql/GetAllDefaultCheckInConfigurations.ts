/*
 * Queries default configurations through the same fragment as GetDefaultCheckInConfiguration, so
 * entries of both look alike.
 */
import { graphql } from '@/data/gql';

export const GetAllDefaultCheckInConfigurations = graphql(`
  query GetAllDefaultCheckInConfigurations($input: GetAllDefaultCheckInConfigInput!) {
    getAllDefaultCheckInConfigurations(input: $input) {
      ...DefaultCheckInConfigurationFragment
    }
  }
`);
