/*
 * Sends the member's sleep source preferences as one input; the answer has no fields to select.
 */
import { graphql } from '@/data/gql';

export const SetUserSleepSourcePreferences = graphql(`
  mutation SetUserSleepSourcePreferences($input: SleepSourcePrioritiesInputSet!) {
    setUserSleepSourcePreferences(input: $input)
  }
`);
