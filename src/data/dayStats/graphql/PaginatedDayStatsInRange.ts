/*
 * Asks for the statistics between two dates; the sync code splits longer ranges into several such
 * requests.
 */
import { graphql } from '@/data/gql';

export const PaginatedDayStatsInRange = graphql(`
  query PaginatedDayStatsInRange($fromDate: Date!, $toDate: Date!) {
    paginatedDayStatsInRange(input: { fromDate: $fromDate, toDate: $toDate, schemaVersion: 1 }) {
      paginatedDayStatsInRange {
        ...DayStatFields
      }
    }
  }
`);
