import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { isToday } from 'date-fns/isToday';
import { startOfDay } from 'date-fns/startOfDay';

import { database } from '@/data/dbConfig/database';
import {
  countTimesForgotten,
  forgetSyncedDays,
  isDaySyncedForDataset,
  markDayAsSyncedForDataset,
  type SyncedDaysDataset,
} from '@/data/syncControl/syncedDays';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';
import { createMemberMap } from '@/lib/memberStore';

import { EMPTY_RESULT, type SyncResult } from './SyncResult';

interface Options {
  datasetType: SyncedDaysDataset;
  fromDate: Date;
  toDate: Date;
  /** Pulls one day. */
  syncFunction(startOfDay: Date, endOfDay: Date): Promise<unknown>;
  /** Pulls days that have been pulled before, too. */
  forceSync?: boolean;
}

/** The pulls of days that nobody has forced, by dataset and day. */
const underWay = createMemberMap<string, Promise<void>>('dayPulls');

/** Whoever wants what another is already doing waits for that. */
function share(key: string, work: () => Promise<void>): Promise<void> {
  const running = underWay.get(key);
  if (running) return running;
  const done = work().finally(() => {
    if (underWay.get(key) === done) underWay.delete(key);
  });
  underWay.set(key, done);
  return done;
}

/**
 * Pulls each day of the range that was not pulled after it was over, the oldest first. Several screens that want a day
 * at once share its pull. A forced one is for what has just changed, so it always asks anew.
 */
export async function maybeSyncData(options: Options): Promise<SyncResult | void> {
  const { datasetType, fromDate, toDate, syncFunction, forceSync = false } = options;
  if (isToday(fromDate) && !forceSync) {
    logger.debug(
      `[maybeSyncData] ${datasetType} data is already synced for today - from ${fromDate.toString()} to ${toDate.toString()}`,
    );
    return EMPTY_RESULT;
  }
  const { resets } = database;
  for (let from = startOfDay(fromDate); from <= toDate; from = startOfDay(addDays(from, 1))) {
    const day = formatDate(from);
    const timesForgotten = countTimesForgotten();
    const pullDay = async () => {
      if (!forceSync && (await isDaySyncedForDataset(datasetType, day))) {
        logger.debug(`[maybeSyncData] ${datasetType} data is already synced for ${from.toString()}`);
        return;
      }
      const to = endOfDay(from);
      logger.debug(
        `[maybeSyncData] Syncing ${datasetType} data in range - from ${from.toString()} to ${to.toString()}`,
      );
      database.requireNoResetSince(resets);
      const wasOver = to.getTime() < Date.now(); // the answer may come after midnight and lack the day's end
      try {
        await syncFunction(from, to);
      } catch (error) {
        // What has changed on past days is not here yet, and nobody would ask for those days again.
        if (forceSync) await forgetSyncedDays(datasetType, [day, formatDate(toDate)], resets).catch(() => {});
        throw error;
      }
      const isOutdated = countTimesForgotten() !== timesForgotten;
      if (wasOver && !isOutdated) await markDayAsSyncedForDataset(datasetType, day, resets);
    };
    await (forceSync ? pullDay() : share(`${datasetType} ${day} ${timesForgotten}`, pullDay));
  }
}
