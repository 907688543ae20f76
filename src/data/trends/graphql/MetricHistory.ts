/*
 * Defines the query for one metric's history in periods, each with the values next to it;
 * useMetricHistory takes a previousValue as the sign that older periods exist.
 */
import { graphql } from '@/data/gql';

export const MetricHistory = graphql(`
  query MetricHistory($input: GetMetricHistoryParams!) {
    getMetricHistory(input: $input) {
      metric
      unit
      data {
        startDate
        endDate
        values {
          ...CommonMetricDataPoint
        }
        previousValue {
          ...CommonMetricDataPoint
        }
        nextValue {
          ...CommonMetricDataPoint
        }
      }
    }
  }
`);
