/*
 * Walks into the past in windows of `daysToSync`, at most `maxBatchIterations` per call, and keeps
 * the oldest day reached in the dataset's lower flag. The next call resumes from that flag. The
 * reset count taken at the start is checked before each pull and passed to each flag write, which
 * ties the whole walk to one state of the database.
 */
import { addDays } from 'date-fns/addDays';
import { subDays } from 'date-fns/subDays';

import { database } from '@/data/dbConfig/database';
import { LookupDirection } from '@/data/gql/enums';
import { getSyncControlFlagAsNumber } from '@/data/syncControl/getSyncControlFlag';
import { datasetShouldStopSyncingBackwards } from '@/data/syncControl/retrieveUserStartedAt';
import { setSyncControlFlag } from '@/data/syncControl/setSyncControlFlag';
import { logger } from '@/lib/instrumentation/logger';

import { calculateDatesToSync } from './calculateDatesToSync';
import type { SyncResult } from './SyncResult';
import type { WindowedDataset } from './WindowedDataset';

/** Pulls the next windows before the oldest one that was pulled. */
export async function syncDataBackwards(dataset: WindowedDataset): Promise<SyncResult> {
  const { name, syncBackwardsUntil, syncControlFlagFrom } = dataset;
  const { resets } = database;
  // A flag of 0 skips the dataset's own limit: 0 lies before any limit, so the walk would count as
  // done before its first window.
  const isDone = async (from: number) =>
    from > 0 && syncBackwardsUntil !== undefined
      ? from <= syncBackwardsUntil
      : datasetShouldStopSyncingBackwards(from);

  let fetchedFrom = await getSyncControlFlagAsNumber(syncControlFlagFrom);
  let stops = await isDone(fetchedFrom);
  logger.debug(`[syncDataBackwards] Syncing ${name} backwards${stops ? ': stopped' : ''}`);
  let reference = fetchedFrom > 0 ? new Date(fetchedFrom) : addDays(Date.now(), 2);
  let created = 0;
  for (let window = 0; !stops && window < dataset.maxBatchIterations; window++) {
    const { fromDate, toDate } = calculateDatesToSync(
      LookupDirection.Backwards,
      reference,
      dataset.daysToSync,
    );
    logger.debug(
      `[syncDataBackwards] ${name} referenceDate ${reference.toString()} from ${fromDate.toString()} to ${toDate.toString()}`,
    );
    database.requireNoResetSince(resets);
    created += (await dataset.syncPerBatch(LookupDirection.Backwards, fromDate, toDate)).created;
    fetchedFrom = fromDate.getTime();
    // Stored after each window, so a failure in a later one keeps the progress made so far.
    await setSyncControlFlag(syncControlFlagFrom, fetchedFrom, resets);
    stops = await isDone(fetchedFrom);
    // The next window ends a day earlier, so windows of one walk do not overlap: after -13 to 1
    // comes -29 to -14.
    reference = subDays(fromDate, 1);
  }
  return { created, updated: 0, deleted: 0 };
}
