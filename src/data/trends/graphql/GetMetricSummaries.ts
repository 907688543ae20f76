/*
 * Defines the query for several metrics at once, each with its average, unit and data points.
 */
import { graphql } from '@/data/gql';

export const GetMetricSummaries = graphql(`
  query GetMetricSummaries($input: GetMetricSummariesParams!) {
    getMetricSummaries(input: $input) {
      metric
      avgValue
      unit
      data {
        startDate
        endDate
        values {
          ...CommonMetricDataPoint
        }
      }
    }
  }
`);
