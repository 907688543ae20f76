/*
 * Reads the member's address in parts, as Stripe has it.
 */
import { graphql } from '@/data/gql';

export const GetAddressFromStripe = graphql(`
  query GetAddressFromStripe {
    getAddressFromStripe {
      line1
      line2
      city
      state
      zip
      country
    }
  }
`);
