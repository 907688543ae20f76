import { startOfDay } from 'date-fns/startOfDay';

import { refetchChallengeData } from '@/data/challenges/refetchChallengeData';
import { reloadDayAggregateMetrics } from '@/data/day-metrics/reloadDayAggregateMetrics';
import { maybeSyncDayStats } from '@/data/dayStats/maybeSyncDayStats';
import { syncDatabaseAfterImport } from '@/data/dbConfig/syncDatabase';
import { invalidateHabitTargetsForDate, refetchHabitHistory } from '@/data/habit-targets/cachedHabits';
import { maybeSyncHeartRate } from '@/data/heartRate/maybeSyncHeartRate';
import { forgetTrends } from '@/data/trends/forgetTrends';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { leaveBreadcrumbFromError } from '@/lib/instrumentation/breadcrumbs';
import { logger } from '@/lib/instrumentation/logger';

interface Options {
  /** Months of new data change the trends, too. */
  withTrends?: boolean;
  dayStatsSyncFromDate?: Date;
  dayStatsSyncToDate?: Date;
}

/** Brings to the phone what the backend has worked out from imported health data. */
export async function refetchHealthData({
  withTrends = false,
  dayStatsSyncFromDate = new Date(),
  dayStatsSyncToDate = new Date(),
}: Options = {}): Promise<void> {
  logger.debug('[refetchHealthData] Starting data refetch after health import');
  try {
    if (withTrends) forgetTrends();
    refetchHabitHistory();
    const now = new Date();
    await Promise.all([syncDatabaseAfterImport(), maybeSyncHeartRate(startOfDay(now), now)]);
    await maybeSyncDayStats(dayStatsSyncFromDate, dayStatsSyncToDate, true);
    const today = formatDate(now);
    reloadDayAggregateMetrics(today);
    invalidateHabitTargetsForDate(today);
    refetchChallengeData().catch(leaveBreadcrumbFromError);
    logger.debug('[refetchHealthData] Completed data refetch after health import');
  } catch (error) {
    logger.error('[refetchHealthData] Error refetching data after health import', { error });
    throw error;
  }
}
