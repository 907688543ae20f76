import type { ResultOf } from '@graphql-typed-document-node/core';
import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { min } from 'date-fns/min';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfToday } from 'date-fns/startOfToday';
import { subDays } from 'date-fns/subDays';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { database } from '@/data/dbConfig/database';
import { DayStatsSchema } from '@/data/dbConfig/DayStatsSchema';
import { EMPTY_RESULT, type SyncResult } from '@/data/sync/SyncResult';
import { upsertRecordsOrDeleteMissingOnes } from '@/data/sync/upsertRecordsOrDeleteMissingOnes';
import { getSyncControlFlagAsNumber } from '@/data/syncControl/getSyncControlFlag';
import { retrieveUserStartedAt } from '@/data/syncControl/retrieveUserStartedAt';
import { storeControlValue } from '@/data/syncControl/storeControlValue';
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';

import { getDayStatsInRangeQuery } from './dayStatsQueries';
import { PaginatedDayStatsInRange } from './graphql/PaginatedDayStatsInRange';

const MOST_DAYS_IN_REQUEST = 31;
const DAYS_OF_BACKFILL = 60;
const { DAY_STATS_FETCHED_FROM } = SyncControlFlags;

type Answer = ResultOf<typeof PaginatedDayStatsInRange>['paginatedDayStatsInRange'];

/** Makes the stored days of the range those of the answer. */
export async function makeDayStatsChangesInLocalDatabase(
  { paginatedDayStatsInRange: days }: Answer,
  from: Date,
  to: Date,
  resetsBefore: number,
): Promise<SyncResult> {
  const records = days.map(({ clientDate, ...stats }) => ({
    ...stats,
    dayScore: stats.dayScore === null ? null : Math.round(stats.dayScore),
    id: clientDate,
    clientDateStr: clientDate,
    clientDate: parseDate(clientDate).getTime(),
  }));
  const stored = getDayStatsInRangeQuery(from.getTime(), to.getTime());
  await upsertRecordsOrDeleteMissingOnes(DayStatsSchema, stored, records, resetsBefore);
  return { created: days.length, updated: 0, deleted: 0 };
}

/** From this moment on the days are stored without a gap; 0 before the first pull. Single days may be stored that lie before. */
const getStartOfStoredDays = () => getSyncControlFlagAsNumber(DAY_STATS_FETCHED_FROM);

/** Notes a range that was pulled as a whole, if it reaches today or the days that are stored without a gap. */
export const noteDayStatsPull = (from: Date, to: Date, resetsBefore: number): Promise<void> =>
  database.write(async (writer) => {
    const start = startOfDay(from).getTime();
    const known = await getStartOfStoredDays();
    const isJoined = endOfDay(to).getTime() >= (known || startOfToday().getTime()) - 1;
    if (isJoined && (!known || start < known))
      await writer.batch([await storeControlValue(DAY_STATS_FETCHED_FROM, String(start))]);
  }, resetsBefore);

/**
 * Pulls the statistics of the days. Unless forced, it asks for nothing when the stored days reach back to the
 * start: newer days come with the daily data.
 */
export async function maybeSyncDayStats(start: Date, end: Date, force = false): Promise<SyncResult | void> {
  const resetsBefore = database.resets;
  const storedFrom = await getStartOfStoredDays();
  if (!force && storedFrom && storedFrom <= start.getTime()) {
    logger.debug(
      `[maybeSyncDayStats] Day stats already synced. - from ${start.toString()} to ${end.toString()}. Earliest day stats record: ${formatDate(storedFrom)}`,
    );
    return EMPTY_RESULT;
  }
  const last = startOfDay(end);
  for (let from = startOfDay(start); from <= last; from = startOfDay(addDays(from, MOST_DAYS_IN_REQUEST))) {
    const to = min([addDays(from, MOST_DAYS_IN_REQUEST - 1), last]);
    database.requireNoResetSince(resetsBefore);
    const answer = await graphqlRequestClient.request(PaginatedDayStatsInRange, {
      fromDate: formatDate(from),
      toDate: formatDate(to),
    });
    await makeDayStatsChangesInLocalDatabase(answer.paginatedDayStatsInRange, from, to, resetsBefore);
  }
  await noteDayStatsPull(start, end, resetsBefore);
}

/** Pulls the days before the stored ones, until the member's start is reached. */
export async function maybeSyncMoreDayStatsInThePast(): Promise<SyncResult | void> {
  const storedFrom = await getStartOfStoredDays();
  if (!storedFrom) return EMPTY_RESULT;
  if (storedFrom < (await retrieveUserStartedAt())) {
    logger.debug('[syncMoreDaysInThePast] No more days to sync in the past');
    return EMPTY_RESULT;
  }
  return maybeSyncDayStats(subDays(storedFrom, DAYS_OF_BACKFILL), new Date(storedFrom));
}
