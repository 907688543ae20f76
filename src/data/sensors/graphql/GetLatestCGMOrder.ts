/*
 * Reads the newest order with its items; the order and each item have a `createdAt` of their own.
 */
import { graphql } from '@/data/gql';

export const GetLatestCGMOrder = graphql(`
  query GetLatestCGMOrder {
    getLatestCGMOrder {
      createdAt
      items {
        fulfillment {
          trackingNumber
          trackingUrl
        }
        sku
        skuTitle
        status
        createdAt
      }
      type
    }
  }
`);
