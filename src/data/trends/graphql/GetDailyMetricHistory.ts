/*
 * Defines the query for one metric's values by day, with their unit.
 */
import { graphql } from '@/data/gql';

export const GetDailyMetricHistory = graphql(`
  query GetDailyMetricHistory($input: GetDailyMetricHistoryParams!) {
    getDailyMetricHistory(input: $input) {
      data {
        clientDate
        value
      }
      metric
      unit
    }
  }
`);
