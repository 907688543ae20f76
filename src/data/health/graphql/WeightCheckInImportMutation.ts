/*
 * Imports daily weights like ImportDailyWeightAverageMutation, but names no import platform.
 */
import { graphql } from '@/data/gql';

export const WeightCheckInImportMutation = graphql(`
  mutation WeightCheckInImportMutation($dataPoints: [DailyAggregatedMetric!]!) {
    importDailyMetrics(input: { dataPoints: $dataPoints, type: WEIGHT })
  }
`);
