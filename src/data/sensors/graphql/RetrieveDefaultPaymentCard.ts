/*
 * Reads only what is needed to name the card, never its full number.
 */
import { graphql } from '@/data/gql';

export const RetrieveDefaultPaymentCard = graphql(`
  query RetrieveDefaultPaymentCard {
    retrieveDefaultPaymentCard {
      brand
      last4
    }
  }
`);
