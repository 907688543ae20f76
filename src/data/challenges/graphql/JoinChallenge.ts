/*
 * Joins a challenge; the answer is a bare value that callers test for truth.
 */
import { graphql } from '@/data/gql';

export const JoinChallenge = graphql(`
  mutation JoinChallenge($input: JoinChallengeInput!) {
    joinChallenge(input: $input)
  }
`);
