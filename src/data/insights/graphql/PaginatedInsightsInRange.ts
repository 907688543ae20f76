/*
 * Reads insights between two dates, in the direction that lookupDirection names. Here metadata and
 * interactions arrive as objects, whereas databaseInsightToUiInsight expects them as JSON text,
 * and deletedAt is what the local queries filter on.
 */
import { graphql } from '@/data/gql';

export const PaginatedInsightsInRange = graphql(`
  query PaginatedInsightsInRange($fromDate: Date!, $toDate: Date!, $lookupDirection: LookupDirection!) {
    paginatedInsightsInRange(
      input: { fromDate: $fromDate, toDate: $toDate, lookupDirection: $lookupDirection }
    ) {
      insights {
        id
        title
        description
        type
        metadata {
          url
          title
          description
          categories
          heroImage
        }
        interactions {
          type
          count
        }
        logId
        zoneId
        clientDate
        createdAt
        updatedAt
        deletedAt
      }
    }
  }
`);
