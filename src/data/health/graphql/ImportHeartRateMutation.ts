/*
 * Imports heart rate points through the shared importMetrics field, with the type fixed here.
 */
import { graphql } from '@/data/gql';

export const ImportHeartRateMutation = graphql(`
  mutation ImportHeartRateMutation($heartRate: [MetricImport!]!) {
    importMetrics(input: { dataPoints: $heartRate, type: HEART_RATE })
  }
`);
