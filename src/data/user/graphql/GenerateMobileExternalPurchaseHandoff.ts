/*
 * Sends the input of a handoff, which must not be null, and reads back only its url.
 */
import { graphql } from '@/data/gql';

export const GenerateMobileExternalPurchaseHandoff = graphql(`
  mutation GenerateMobileExternalPurchaseHandoff($input: MobileExternalPurchaseHandoffInput!) {
    generateMobileExternalPurchaseHandoff(input: $input) {
      url
    }
  }
`);
