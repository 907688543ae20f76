/*
 * Walks in windows from the stored upper edge towards tomorrow and adds up what `syncPerBatch`
 * reports as created. Each window is pulled first and its edge stored afterwards, so a failed pull
 * leaves the flag where the window before it had put it. The reset count is read before the first
 * await and serves the whole walk.
 */
import { addDays } from 'date-fns/addDays';
import { isFuture } from 'date-fns/isFuture';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfToday } from 'date-fns/startOfToday';
import { startOfYesterday } from 'date-fns/startOfYesterday';

import { database } from '@/data/dbConfig/database';
import { LookupDirection } from '@/data/gql/enums';
import { getSyncControlFlagAsNumber } from '@/data/syncControl/getSyncControlFlag';
import { setSyncControlFlag } from '@/data/syncControl/setSyncControlFlag';
import { logger } from '@/lib/instrumentation/logger';

import { calculateDatesToSync } from './calculateDatesToSync';
import type { SyncResult } from './SyncResult';
import type { WindowedDataset } from './WindowedDataset';

/** Pulls from the last day that was pulled, which is pulled again, to tomorrow. After a long absence several walks are needed. */
export async function syncDataForwards(dataset: WindowedDataset): Promise<SyncResult> {
  const { name, syncControlFlagTo } = dataset;
  const { resets } = database;
  logger.debug(`[syncDataForwards] Syncing ${name} forwards`);
  const fetchedTo = await getSyncControlFlagAsNumber(syncControlFlagTo);
  // Without a stored edge the walk starts at yesterday.
  let reference = fetchedTo ? new Date(fetchedTo) : startOfYesterday();
  const result = { created: 0, updated: 0, deleted: 0 };
  for (let window = 0; window < dataset.maxBatchIterations; window++) {
    logger.debug(`[syncDataForwards] referenceDate ${reference.toString()}`);
    const { fromDate, toDate } = calculateDatesToSync(
      LookupDirection.Forwards,
      reference,
      dataset.daysToSync,
    );
    // A reference that is already tomorrow gives a window of a single day, and the walk ends
    // without a pull.
    if (isSameDay(fromDate, toDate) || fromDate > toDate) {
      logger.debug(
        `[syncDataForwards] stopped syncing ${name} forwards. Invalid dates. ${fromDate.toString()} - ${toDate.toString()}`,
      );
      return result;
    }
    // Judged before the pull: what changes after midnight, while the answer is on its way, is not in it.
    const lastPulledDay = isFuture(toDate) ? startOfToday() : startOfDay(toDate);
    database.requireNoResetSince(resets);
    result.created += (await dataset.syncPerBatch(LookupDirection.Forwards, fromDate, toDate)).created;
    reference = addDays(toDate, 1);
    // The edge never goes past today, although the window may reach tomorrow: a window from -9 to
    // 1 stores day 0, and the next walk pulls 0 to 1 again.
    await setSyncControlFlag(syncControlFlagTo, lastPulledDay.getTime(), resets);
    // Once the day after the window lies ahead there is nothing left to pull, even if iterations
    // remain.
    if (isFuture(reference)) {
      logger.debug(`[syncDataForwards] stopped syncing ${name} forwards. Reached future date.`, { toDate });
      return result;
    }
  }
  return result;
}
