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

interface DayPull {
  done: Promise<void>;
  /** As it was when the pull was asked for. */
  timesForgotten: number;
}

/** The newest pull of each day, by dataset and day. */
const underWay = createMemberMap<string, DayPull>('dayPulls');

/** The newest pull of each day that came with other datasets. */
const underWayWithOthers = createMemberMap<string, Promise<unknown>>('jointDayPulls');

/** Lets forced pulls of the days wait for one that asks for several datasets at once. The days are "yyyy-MM-dd". */
export function noteJointPull(
  pull: Promise<unknown>,
  datasets: readonly SyncedDaysDataset[],
  days: readonly string[],
): void {
  for (const dataset of datasets) for (const day of days) underWayWithOthers.set(`${dataset} ${day}`, pull);
}

/**
 * The pulls of a day follow one another: a late answer never replaces what was asked for after it. Whoever wants what
 * another is already doing waits for that, unless the day has changed since.
 */
function pullInTurn(key: string, isForced: boolean, pull: () => Promise<void>): Promise<void> {
  const running = underWay.get(key);
  const timesForgotten = countTimesForgotten();
  if (!isForced && running?.timesForgotten === timesForgotten) return running.done;
  const done = Promise.allSettled([running?.done, isForced && underWayWithOthers.get(key)])
    .then(pull)
    .finally(() => {
      if (underWay.get(key)?.done === done) underWay.delete(key);
    });
  underWay.set(key, { done, timesForgotten });
  return done;
}

/**
 * Pulls each day of the range that was not pulled after it was over, the oldest first. Several screens that want a day
 * at once share its pull. A forced one is for what has just changed, so it always asks anew, after those under way.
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
    const pullDay = async () => {
      const timesForgotten = countTimesForgotten();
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
    await pullInTurn(`${datasetType} ${day}`, forceSync, pullDay);
  }
}
