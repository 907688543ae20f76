/*
 * Asks for the id, type, start and end of the anomalies between two dates, without any page
 * argument.
 */
import { graphql } from '@/data/gql';

export const PaginatedAnomaliesInRange = graphql(`
  query PaginatedAnomaliesInRange($fromDate: Date!, $toDate: Date!, $schemaVersion: Int!) {
    paginatedAnomaliesInRange(
      input: { fromDate: $fromDate, toDate: $toDate, schemaVersion: $schemaVersion }
    ) {
      anomalies {
        id
        type
        startTime
        endTime
      }
    }
  }
`);
