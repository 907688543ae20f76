/*
 * Reads the state of the sensor subscription and its next renewal.
 */
import { graphql } from '@/data/gql';

export const GetCgmSubscription = graphql(`
  query GetCgmSubscription {
    getCgmSubscription {
      nextRenewalDate
      period
      status
      stripeSubscriptionId
    }
  }
`);
