/*
 * Asks for the challenge that belongs to one day, given in the required input.
 */
import { graphql } from '@/data/gql';

export const GetChallengeAdherence = graphql(`
  query GetChallengeAdherence($input: GetChallengeAdherenceInput!) {
    getChallengeAdherence(input: $input) {
      ...ChallengeFields
    }
  }
`);
