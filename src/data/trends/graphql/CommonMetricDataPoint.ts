/*
 * Defines the fields of a data point that summaries and history share.
 */
import { graphql } from '@/data/gql';

export const CommonMetricDataPoint = graphql(`
  fragment CommonMetricDataPoint on MetricDataPoint {
    startDate
    endDate
    value
    hoursOfData
    numDataPointsAggregated
  }
`);
