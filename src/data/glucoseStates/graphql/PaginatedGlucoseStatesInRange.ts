/*
 * Asks for the glucose states between two dates, in the shape that belongs to the given schema
 * version.
 */
import { graphql } from '@/data/gql';

export const PaginatedGlucoseStatesInRange = graphql(`
  query PaginatedGlucoseStatesInRange($fromDate: Date!, $toDate: Date!, $schemaVersion: Int!) {
    paginatedGlucoseStatesInRange(
      input: { fromDate: $fromDate, toDate: $toDate, schemaVersion: $schemaVersion }
    ) {
      glucoseStates {
        ...GlucoseStateFields
      }
    }
  }
`);
