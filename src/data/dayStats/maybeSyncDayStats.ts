import type { ResultOf } from '@graphql-typed-document-node/core';
import { addDays } from 'date-fns/addDays';
import { min } from 'date-fns/min';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { database } from '@/data/dbConfig/database';
import { DayStatsSchema } from '@/data/dbConfig/DayStatsSchema';
import { EMPTY_RESULT, type SyncResult } from '@/data/sync/SyncResult';
import { upsertRecordsOrDeleteMissingOnes } from '@/data/sync/upsertRecordsOrDeleteMissingOnes';
import { retrieveUserStartedAt } from '@/data/syncControl/retrieveUserStartedAt';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';

import { getDayStatsInRangeQuery, getEarliestDayStatsRecord } from './dayStatsQueries';
import { PaginatedDayStatsInRange } from './graphql/PaginatedDayStatsInRange';

const MOST_DAYS_IN_REQUEST = 31;
const DAYS_OF_BACKFILL = 60;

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

/**
 * Pulls the statistics of the days. Unless forced, it asks for nothing when the stored days reach back to the
 * start: newer days come with the daily data.
 */
export async function maybeSyncDayStats(start: Date, end: Date, force = false): Promise<SyncResult | void> {
  const resetsBefore = database.resets;
  const earliest = await getEarliestDayStatsRecord();
  if (!force && earliest && earliest.clientDate <= start.getTime()) {
    logger.debug(
      `[maybeSyncDayStats] Day stats already synced. - from ${start.toString()} to ${end.toString()}. Earliest day stats record: ${earliest.clientDateStr}`,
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
}

/** Pulls the days before the earliest stored one, until the member's start is reached. */
export async function maybeSyncMoreDayStatsInThePast(): Promise<SyncResult | void> {
  const earliest = await getEarliestDayStatsRecord();
  if (!earliest) return EMPTY_RESULT;
  if (earliest.clientDate < (await retrieveUserStartedAt())) {
    logger.debug('[syncMoreDaysInThePast] No more days to sync in the past');
    return EMPTY_RESULT;
  }
  return maybeSyncDayStats(subDays(earliest.clientDate, DAYS_OF_BACKFILL), new Date(earliest.clientDate));
}
