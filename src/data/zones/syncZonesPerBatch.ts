/*
 * Requests one window of zones, filters the answer by its update times and hands the rest over to
 * be stored.
 */
import { database } from '@/data/dbConfig/database';
import { SCHEMA_VERSION } from '@/data/dbConfig/tables';
import { LookupDirection } from '@/data/gql/enums';
import type { SyncResult } from '@/data/sync/SyncResult';
import { getSyncControlFlagAsNumber } from '@/data/syncControl/getSyncControlFlag';
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';
import { logger } from '@/lib/instrumentation/logger';

import { syncZonesQuery } from './graphql/PaginatedZonesInRange';
import { upsertZonesFromRawObject } from './upsertZonesFromRawObject';

/** Pulls the zones of one window. */
export async function syncZonesPerBatch(
  direction: LookupDirection,
  from: Date,
  to: Date,
): Promise<SyncResult> {
  // Read before the first await. Taken later, the count would already include a reset that
  // happened while the request was under way.
  const { resets } = database;
  logger.debug(
    `[syncZonesPerBatch] Syncing zones ${direction} - from ${from.toString()} to ${to.toString()}`,
  );
  const answer = await syncZonesQuery(from, to, direction, SCHEMA_VERSION);
  const fetchedTo = await getSyncControlFlagAsNumber(SyncControlFlags.ZONES_FETCHED_TO);
  // Backwards keeps all zones. Otherwise, with `fetchedTo` at 100, a zone updated at 99 is dropped
  // and one updated at exactly 100 is kept.
  const zones = answer.paginatedZonesInRange.zones.filter(
    ({ updatedAt }) => direction === LookupDirection.Backwards || updatedAt >= fetchedTo,
  );
  await upsertZonesFromRawObject(zones, resets);
  logger.debug(`[syncZonesPerBatch] SUCCESS syncing zones ${direction} per batch`, { total: zones.length });
  // Counts the zones handed over, whether they led to an insert, an update or no change.
  return { created: zones.length, updated: 0, deleted: 0 };
}
