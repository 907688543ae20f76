/*
 * Queries the check-ins that the member has chosen, with their schedules.
 */
import { graphql } from '@/data/gql';

export const GetUserCheckInConfiguration = graphql(`
  query GetUserCheckInConfiguration($input: GetUserCheckInConfigInput!) {
    getUserCheckInConfiguration(input: $input) {
      ...UserCheckInConfigurationFragment
    }
  }
`);
