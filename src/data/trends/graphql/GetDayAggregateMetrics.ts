/*
 * Defines the query for a date's metrics, each with its comparisons.
 */
import { graphql } from '@/data/gql';

export const GetDayAggregateMetrics = graphql(`
  query GetDayAggregateMetrics($date: Date!) {
    getDayAggregateMetrics(date: $date) {
      type
      value
      comparisons {
        type
        value
      }
    }
  }
`);
