/*
 * Pulls yesterday and today for several datasets with a single request, then hands each part of
 * the answer to the code that stores it. The parts are stored independently, and a failed one is
 * logged without failing the pull. The days marked as synced under 'daily_data' serve as memory:
 * the newest of them tells the next pull whether statistics are lacking between it and the month
 * that is requested anyway.
 */
import { isYesterday } from 'date-fns/isYesterday';
import { subDays } from 'date-fns/subDays';

import { makeAnomaliesChangesInLocalDatabase } from '@/data/anomalies/maybeSyncAnomalies';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import {
  makeDayStatsChangesInLocalDatabase,
  maybeSyncDayStats,
  noteDayStatsPull,
} from '@/data/dayStats/maybeSyncDayStats';
import { database } from '@/data/dbConfig/database';
import { GlucoseSchema } from '@/data/dbConfig/GlucoseSchema';
import { StepsSchema } from '@/data/dbConfig/StepsSchema';
import { SCHEMA_VERSION } from '@/data/dbConfig/tables';
import { makeGlucoseStateChangesInLocalDatabase } from '@/data/glucoseStates/maybeSyncGlucoseStates';
import { LookupDirection } from '@/data/gql/enums';
import { storeReadings } from '@/data/health/storeReadings';
import { makeIgnoredGlucoseChangesInLocalDatabase } from '@/data/ignoredGlucose/maybeSyncIgnoredGlucose';
import { calculateDatesToSync } from '@/data/sync/calculateDatesToSync';
import { handleSyncResultPromises } from '@/data/sync/handleSyncResultPromises';
import { noteJointPull } from '@/data/sync/maybeSyncData';
import { EMPTY_RESULT, type SyncResult } from '@/data/sync/SyncResult';
import { useDailyPull } from '@/data/sync/useDailyPull';
import { getNewestSyncedDay, markDayAsSyncedForDataset } from '@/data/syncControl/syncedDays';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';

import { SyncDailyData } from './graphql/SyncDailyData';

const DAYS_OF_STATISTICS = 30;

/** What follows from the member's own changes, and is then pulled by itself. */
const CHANGED_BY_MEMBER = ['glucose', 'glucose_states', 'anomalies', 'ignored_glucose'] as const;

/** Pulls yesterday and today with the statistics of a month, all in one request. */
export const syncDailyData = () => handleSyncResultPromises('daily_data', [syncDailyDataLastDays]);

export function syncDailyDataLastDays(): Promise<SyncResult> {
  // One day back from now: on 18 June this runs from the start of 17 June to the end of 18 June.
  const { fromDate, toDate } = calculateDatesToSync(LookupDirection.Backwards, Date.now(), 1);
  const pull = pullDays(fromDate, toDate);
  // Handed on while the pull is still running, with the datasets and the two days that it covers.
  noteJointPull(pull, CHANGED_BY_MEMBER, [formatDate(fromDate), formatDate(toDate)]);
  return pull;
}

async function pullDays(from: Date, to: Date): Promise<SyncResult> {
  // Taken before the request, so that each storing step can tell whether the database was emptied
  // while the answer was on its way.
  const resets = database.resets;
  // With 18 June as the last day, the statistics begin on 19 May.
  const statisticsFrom = subDays(to, DAYS_OF_STATISTICS);
  const answer = await graphqlRequestClient.request(SyncDailyData, {
    fromDate: formatDate(from),
    toDate: formatDate(to),
    dayStatsFromDate: formatDate(statisticsFrom),
    schemaVersion: SCHEMA_VERSION,
  });
  const { paginatedGlucoseInRange, paginatedStepsInRange, paginatedDayStatsInRange } = answer;
  // Settled rather than joined, so that a part that cannot be stored does not keep the others from
  // being awaited and counted.
  const parts = await Promise.allSettled([
    storeReadings(GlucoseSchema, paginatedGlucoseInRange.metrics, {
      resetsBefore: resets,
      replaceIn: [from, to],
    }),
    makeGlucoseStateChangesInLocalDatabase(answer, from, to, resets),
    makeAnomaliesChangesInLocalDatabase(answer, from, to, resets),
    makeIgnoredGlucoseChangesInLocalDatabase(answer, from, to, resets),
    storeReadings(StepsSchema, paginatedStepsInRange.metrics, { resetsBefore: resets }),
    storeStatistics(paginatedDayStatsInRange, statisticsFrom, to, resets),
    pullStatisticsSinceLastPull(statisticsFrom),
  ]);
  // Set once the storing has ended, even if parts of it failed. A request that fails never gets
  // here.
  useDailyPull.setState({ hasArrived: true });
  const result = { ...EMPTY_RESULT };
  parts.forEach((part, index) => {
    if (part.status === 'fulfilled') {
      result.created += part.value.created;
      result.updated += part.value.updated;
      result.deleted += part.value.deleted;
    } else {
      const reason = String(part.reason);
      // The index is the place in the list above, so reordering that list changes what this line
      // points to.
      logger.error(`[syncDailyDataLastDays] Promise at index ${index} failed with reason: ${reason}`);
    }
  });
  // The step that closes the gap in the statistics must stay last in the list, as it is looked up
  // by position. If it failed, the day stays unmarked, so the newest marked day remains the old
  // one and the next pull asks for the gap again.
  const hasNoGap = parts.at(-1)?.status === 'fulfilled';
  // Today is not over and is never marked here. If midnight passes during the pull, from is no
  // longer yesterday and nothing is marked: a pull begun late on 18 June has 17 June as from,
  // while yesterday is by then the 18th.
  if (hasNoGap && isYesterday(from)) await markDayAsSyncedForDataset('daily_data', formatDate(from), resets);
  return result;
}

const storeStatistics: typeof makeDayStatsChangesInLocalDatabase = async (answer, from, to, resets) => {
  // Stored first and noted afterwards, so a failed storing does not leave the pull noted as done.
  const result = await makeDayStatsChangesInLocalDatabase(answer, from, to, resets);
  await noteDayStatsPull(from, to, resets);
  return result;
};

/** After weeks away the month of the daily pull leaves days out. They are asked for until they have come. */
async function pullStatisticsSinceLastPull(statisticsFrom: Date): Promise<SyncResult> {
  // Read before pullDays marks a new day, which would hide the gap. With no day marked yet there
  // is nothing to compare, and no further statistics are asked for.
  const newest = await getNewestSyncedDay('daily_data');
  // The days are compared as text, which works because year, month and day stand in this order. If
  // the newest is 2025-05-01 and the month begins on 2025-05-19, the days from 1 to 19 May are
  // pulled.
  if (newest && newest < formatDate(statisticsFrom))
    await maybeSyncDayStats(parseDate(newest), statisticsFrom, true);
  return EMPTY_RESULT;
}
