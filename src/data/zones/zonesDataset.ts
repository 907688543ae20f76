/*
 * Describes zones to the windowed sync: how one batch is pulled, how many days it covers, which
 * two flags bound the fetched window, and which record was updated last.
 */
import type { WindowedDataset } from '@/data/sync/WindowedDataset';
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';

import { syncZonesPerBatch } from './syncZonesPerBatch';
import { getMostRecentZoneRecordByUpdatedAt } from './zoneQueries';

export const zonesDataset: WindowedDataset = {
  name: 'zones',
  syncPerBatch: syncZonesPerBatch,
  maxBatchIterations: 2,
  daysToSync: 15,
  syncControlFlagFrom: SyncControlFlags.ZONES_FETCHED_FROM,
  syncControlFlagTo: SyncControlFlags.ZONES_FETCHED_TO,
  mostRecentRecordByUpdatedAt: getMostRecentZoneRecordByUpdatedAt,
};
