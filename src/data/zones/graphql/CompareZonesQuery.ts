/*
 * Asks the backend for the glucose of several ranges at once, absolute and relative.
 */
import { graphql } from '@/data/gql';

export const CompareZonesQuery = graphql(`
  query CompareZonesQuery($ranges: [TimestampRange!]!) {
    compareZones(input: { ranges: $ranges }) {
      values {
        time
        value
      }
      relativeValues {
        time
        value
      }
    }
  }
`);
