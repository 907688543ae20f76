import { graphql } from '@/data/gql';

export const PaginatedZonesInRange = graphql(`
  query PaginatedZonesInRange(
    $fromDate: Date!
    $toDate: Date!
    $lookupDirection: LookupDirection!
    $schemaVersion: Int!
  ) {
    paginatedZonesInRange(
      input: {
        fromDate: $fromDate
        toDate: $toDate
        lookupDirection: $lookupDirection
        schemaVersion: $schemaVersion
      }
    ) {
      zones {
        pubId
        state
        range
        stats {
          mayUpdate
          final
          score
          scoreVersion
          glucoseDelta
          avg
          timeAboveRange
          peak
          raw
        }
        updatedAt
      }
    }
  }
`);
