/*
 * The mutation that leaves the glucose between two timestamps out of the statistics.
 */
import { graphql } from '@/data/gql';

export const ExcludeTimeseriesFromGlucoseStats = graphql(`
  mutation ExcludeTimeseriesFromGlucoseStats($startTime: Timestamp!, $endTime: Timestamp!) {
    excludeTimeseriesFromGlucoseStats(input: { startTime: $startTime, endTime: $endTime })
  }
`);
