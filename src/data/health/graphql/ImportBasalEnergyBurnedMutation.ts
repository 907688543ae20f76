/*
 * Imports daily basal energy, told apart from active energy only by its fixed type.
 */
import { graphql } from '@/data/gql';

export const ImportBasalEnergyBurnedMutation = graphql(`
  mutation ImportBasalEnergyBurnedMutation($metrics: [DailyAggregatedMetric!]!) {
    importDailyMetrics(input: { dataPoints: $metrics, type: BASAL_ENERGY_BURNED })
  }
`);
