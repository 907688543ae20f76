import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { subDays } from 'date-fns/subDays';

import { refetchCheckInsData } from '@/data/check-ins/refetchCheckInsData';
import { reloadDayAggregateMetrics } from '@/data/day-metrics/reloadDayAggregateMetrics';
import { maybeSyncDayStats } from '@/data/dayStats/maybeSyncDayStats';
import { syncDatabaseAfterImport } from '@/data/dbConfig/syncDatabase';
import {
  invalidateHabitTargetsForDate,
  invalidateWeeklyProgress,
  refetchHabitHistory,
} from '@/data/habit-targets/cachedHabits';
import { maybeSyncHeartRate } from '@/data/heartRate/maybeSyncHeartRate';
import { emitSumsChanged } from '@/data/logs/changedDays';
import { forgetTrends } from '@/data/trends/forgetTrends';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';

interface Options {
  /** Months of new data change the trends, too. */
  withTrends?: boolean;
  /** The first day that was imported. */
  since: Date;
  /** The last one. */
  until: Date;
}

/** Brings to the phone what the backend has worked out from imported health data. */
export async function refetchHealthData({ withTrends = false, since, until }: Options): Promise<void> {
  logger.debug('[refetchHealthData] Starting data refetch after health import');
  try {
    if (withTrends) forgetTrends();
    refetchHabitHistory();
    const now = new Date();
    // A watch can bring last evening's heart rate in the morning.
    await Promise.all([syncDatabaseAfterImport(), maybeSyncHeartRate(subDays(now, 1), now)]);
    await maybeSyncDayStats(since, until, true);
    const days = eachDayOfInterval({ start: since, end: until }).map((day) => formatDate(day));
    days.forEach(reloadDayAggregateMetrics);
    invalidateHabitTargetsForDate(formatDate(now));
    invalidateWeeklyProgress();
    emitSumsChanged();
    refetchCheckInsData(); // a weight from a scale answers the day's weigh-in
    logger.debug('[refetchHealthData] Completed data refetch after health import');
  } catch (error) {
    logger.error('[refetchHealthData] Error refetching data after health import', { error });
    throw error;
  }
}
