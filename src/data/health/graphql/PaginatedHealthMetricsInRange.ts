/*
 * Fetches the metrics of one type between two dates. The caller must name a schema version, and no
 * page cursor is asked for.
 */
import { graphql } from '@/data/gql';

export const PaginatedHealthMetricsInRange = graphql(`
  query PaginatedHealthMetricsInRange(
    $type: HealthMetricType!
    $fromDate: Date!
    $toDate: Date!
    $schemaVersion: Int!
  ) {
    paginatedHealthMetricsInRange(
      input: { type: $type, fromDate: $fromDate, toDate: $toDate, schemaVersion: $schemaVersion }
    ) {
      metrics {
        time
        value
        type
        kind
      }
    }
  }
`);
