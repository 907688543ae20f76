/*
 * Abandons a challenge; the result is taken without a selection of fields.
 */
import { graphql } from '@/data/gql';

export const AbandonChallenge = graphql(`
  mutation AbandonChallenge($input: AbandonChallengeInput!) {
    abandonChallenge(input: $input)
  }
`);
