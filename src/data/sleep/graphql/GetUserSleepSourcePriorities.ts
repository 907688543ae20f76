/*
 * Asks the backend for a user's sleep sources, by bundle id and display name.
 */
import { graphql } from '@/data/gql';

export const GetUserSleepSourcePriorities = graphql(`
  query GetUserSleepSourcePriorities($input: SleepSourcePrioritiesInput!) {
    getUserSleepSourcePriorities(input: $input) {
      bundleId
      displayName
    }
  }
`);
