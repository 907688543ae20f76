/*
 * The query for the exclusions between two dates, with their times, type, id and the log they
 * belong to.
 */
import { graphql } from '@/data/gql';

export const PaginatedGlucoseExclusionsInRange = graphql(`
  query PaginatedGlucoseExclusionsInRange($fromDate: Date!, $toDate: Date!) {
    paginatedGlucoseExclusionsInRange(input: { fromDate: $fromDate, toDate: $toDate }) {
      exclusions {
        id
        type
        startTime
        endTime
        childOfHealthLogId
      }
    }
  }
`);
