/*
 * Imports daily weight averages; the platform variable is nullable, so a caller may leave it out.
 */
import { graphql } from '@/data/gql';

export const ImportDailyWeightAverageMutation = graphql(`
  mutation ImportDailyWeightAverageMutation(
    $weightAverage: [DailyAggregatedMetric!]!
    $healthAppImportPlatform: MobilePlatform
  ) {
    importDailyMetrics(
      input: { dataPoints: $weightAverage, type: WEIGHT, healthAppImportPlatform: $healthAppImportPlatform }
    )
  }
`);
