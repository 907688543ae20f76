/*
 * Fetches zones and their stats from the backend by calendar day. The request function turns two
 * moments into date strings, logs them, and sends them with the lookup direction and the schema
 * version. The answer goes back as it came; filtering and storing are left to the caller.
 */
import { addDays } from 'date-fns/addDays';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { graphql } from '@/data/gql';
import type { LookupDirection } from '@/data/gql/enums';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';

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

export function syncZonesQuery(
  from: Date,
  to: Date,
  lookupDirection: LookupDirection,
  schemaVersion: number,
) {
  // The end goes out one day later: a `to` on 3 November is sent as 4 November. Callers pass the
  // plain end and must not add a day themselves.
  const range = { fromDate: formatDate(from), toDate: formatDate(addDays(to, 1)) };
  logger.debug(
    `[syncZonesQuery] Syncing zones ${lookupDirection} - from ${range.fromDate} to ${range.toDate}`,
  );
  return graphqlRequestClient.request(PaginatedZonesInRange, { ...range, lookupDirection, schemaVersion });
}
