/*
 * Asks for a single challenge by its id, with its promo code.
 */
import { graphql } from '@/data/gql';

export const GetChallengeAdherenceById = graphql(`
  query GetChallengeAdherenceById($input: GetChallengeAdherenceByIdInput!) {
    getChallengeAdherenceById(input: $input) {
      ...ChallengeFields
      promoCode
    }
  }
`);
