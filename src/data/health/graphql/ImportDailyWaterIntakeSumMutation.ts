/*
 * Imports daily water sums as data points, apart from the records of
 * ImportWaterConsumptionMutation.
 */
import { graphql } from '@/data/gql';

export const ImportDailyWaterIntakeSumMutation = graphql(`
  mutation ImportDailyWaterIntakeSumMutation($waterIntakeSum: [DailyAggregatedMetric!]!) {
    importDailyMetrics(input: { dataPoints: $waterIntakeSum, type: WATER_INTAKE })
  }
`);
