/*
 * Asks the backend for the timed glucose values of one range.
 */
import { graphql } from '@/data/gql';

export const GlucoseMetricsFromZoneShow = graphql(`
  query GlucoseMetricsFromZoneShow($range: TimestampRange!) {
    glucoseMetrics(input: { range: $range }) {
      id
      values {
        time
        value
      }
    }
  }
`);
