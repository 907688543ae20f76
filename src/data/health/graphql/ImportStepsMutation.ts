/*
 * Imports step points that are not daily aggregates; ImportDailyStepSumMutation takes those.
 */
import { graphql } from '@/data/gql';

export const ImportStepsMutation = graphql(`
  mutation ImportStepsMutation($steps: [MetricImport!]!) {
    importMetrics(input: { dataPoints: $steps, type: STEPS })
  }
`);
