/*
 * Tells the windowed sync how to pull logs, and maybeSyncLogs hands it over for a range. The most
 * recent record is sought among sent logs only, not offline ones.
 */
import type { WindowedDataset } from '@/data/sync/WindowedDataset';
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';

import { getMostRecentLogRecordByUpdatedAt } from './logQueries';
import { syncLogsPerBatch } from './syncLogsPerBatch';

export const logsDataset: WindowedDataset = {
  name: 'logs',
  syncPerBatch: syncLogsPerBatch,
  maxBatchIterations: 2,
  daysToSync: 15,
  syncControlFlagFrom: SyncControlFlags.LOGS_FETCHED_FROM,
  syncControlFlagTo: SyncControlFlags.LOGS_FETCHED_TO,
  mostRecentRecordByUpdatedAt: getMostRecentLogRecordByUpdatedAt,
};
