/*
 * Imports steps aggregated by day, under the same type as ImportStepsMutation.
 */
import { graphql } from '@/data/gql';

export const ImportDailyStepSumMutation = graphql(`
  mutation ImportDailyStepSumMutation($stepSum: [DailyAggregatedMetric!]!) {
    importDailyMetrics(input: { dataPoints: $stepSum, type: STEPS })
  }
`);
