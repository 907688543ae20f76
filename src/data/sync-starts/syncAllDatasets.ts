/*
 * Sends the pending logs and then pulls all datasets side by side, gathering what became of each
 * in one result. A dataset that fails is logged and listed as rejected, while the others carry on,
 * so callers must look at the result to learn of it. If the sending itself rejects, nothing is
 * pulled and the returned promise rejects.
 */
import { syncImages } from '@/data/images/ImagesSynchronizer';
import { syncInsights } from '@/data/insights/syncInsights';
import { syncLogs } from '@/data/logs/syncLogs';
import { syncPendingLogs } from '@/data/logs/syncPendingLogs';
import type { DatasetSyncResult } from '@/data/sync/handleSyncResultPromises';
import { logSyncError } from '@/data/sync/logSyncError';
import { syncUserFeedTemplates } from '@/data/userFeedTemplates/syncUserFeedTemplates';
import { logger } from '@/lib/instrumentation/logger';

import { syncDailyData } from './syncDailyData';

export interface SyncDatabaseResult {
  /**
   * By dataset name, with the time taken and the records counted.
   */
  fulfilled: Record<string, DatasetSyncResult>;
  /** What went wrong, by dataset. */
  rejected: Record<string, string>;
}

/** The changes made on this phone go first, so that the pulls bring them back as the backend has them. */
export async function syncAllDatasets(forwardsOnly: boolean): Promise<SyncDatabaseResult> {
  await syncPendingLogs();
  const outcomes = await Promise.allSettled([
    syncDailyData(),
    syncLogs(forwardsOnly),
    syncInsights(forwardsOnly),
    syncUserFeedTemplates(forwardsOnly),
    syncImages(),
  ]);
  const result: SyncDatabaseResult = { fulfilled: {}, rejected: {} };
  for (const outcome of outcomes) {
    if (outcome.status === 'fulfilled') {
      result.fulfilled[outcome.value.name] = outcome.value;
    } else {
      // handleSyncResultPromises puts the dataset's name into the cause of its error, and it
      // serves as the key here. A step added above must reject in the same way, or its failure is
      // filed under a wrong name.
      const { cause, message } = outcome.reason as Error;
      result.rejected[String(cause)] = message;
      logSyncError(message, String(cause));
    }
  }
  const hasFailures = Object.keys(result.rejected).length > 0;
  logger.debug(`[syncDatabase] Database synced ${hasFailures ? 'with errors' : 'successfully'}  ...`, {
    ...result,
  });
  return result;
}
