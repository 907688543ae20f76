/*
 * Imports daily aggregates of active energy; the type is fixed here, not by the caller.
 */
import { graphql } from '@/data/gql';

export const ImportActiveEnergyBurnedMutation = graphql(`
  mutation ImportActiveEnergyBurnedMutation($metrics: [DailyAggregatedMetric!]!) {
    importDailyMetrics(input: { dataPoints: $metrics, type: ACTIVE_ENERGY_BURNED })
  }
`);
