import { differenceInDays } from 'date-fns/differenceInDays';
import { endOfDay } from 'date-fns/endOfDay';
import { isSameDay } from 'date-fns/isSameDay';

import { queryClient } from '@/data/backend/queryClient';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { logger } from '@/lib/instrumentation/logger';
import { createMemberMap } from '@/lib/memberStore';

import { type DayAggregateMetric, DayMetricsStore } from './DayMetricsStore';
import { loadMetricsData } from './loadMetricsData';

/** Always the same one, so that nobody sees a change where there is none. */
const NO_METRICS: readonly DayAggregateMetric[] = [];
const TODAY_HOLDS_MINUTES = 5;
const DAYS_THAT_MAY_CHANGE = 7;

/** The days that are being read, and whether something has changed for them meanwhile. */
const loading = createMemberMap<string, boolean>('dayMetricsLoading');
const lastLoads = createMemberMap<string, number>('dayMetricsLoads');

/** An answer counts for a past day when it came after the day was over. */
const getStaleTime = (date: string) =>
  date === getTodaysDateFormatted() ? 0 : Date.now() - endOfDay(parseDate(date)).getTime();

async function load(date: string, force: boolean): Promise<void> {
  const isStillSignedIn = watchSignOut();
  loading.set(date, false);
  logger.debug('[DayMetricsManager.loadDataFromServer] Loading metrics for date', { date });
  try {
    const { getDayAggregateMetrics } = await queryClient.fetchQuery({
      queryKey: ['dayAggregateMetrics', date],
      queryFn: () => loadMetricsData(date),
      staleTime: force ? 0 : getStaleTime(date),
    });
    if (!isStillSignedIn()) return;
    DayMetricsStore.updateDayMetrics(date, getDayAggregateMetrics);
    lastLoads.set(date, Date.now());
  } catch (error) {
    if (isStillSignedIn())
      logger.error('[DayMetricsManager.loadDataFromServer] Error loading metrics from server', {
        date,
        error,
      });
  } finally {
    if (isStillSignedIn()) {
      const isOutdated = loading.get(date);
      loading.delete(date);
      if (isOutdated) void load(date, true);
    }
  }
}

/** Today's sums grow by the minute; a day that was read before its end may have grown since. */
function isDue(date: string): boolean {
  if (!DayMetricsStore.getDayMetrics(date)) return true;
  const lastLoad = lastLoads.get(date) ?? 0;
  if (date === getTodaysDateFormatted())
    return Math.trunc((Date.now() - lastLoad) / MINUTE_MS) > TODAY_HOLDS_MINUTES;
  const day = parseDate(date);
  return differenceInDays(Date.now(), day) < DAYS_THAT_MAY_CHANGE && isSameDay(lastLoad, day);
}

/** Decides when the metrics of a day are read again, and never reads one day twice at a time. */
export const DayMetricsManager = {
  /** What is forced while the day is being read follows after it: the answer may lack what has just changed. */
  reloadMetricsData(date: string, force = false): void {
    if (!loading.has(date)) void load(date, force);
    else if (force) loading.set(date, true);
  },
  /** The day's sums have changed. Those that nobody has asked for yet are read when somebody does. */
  forgetMetricsData(date: string): void {
    if (loading.has(date) || DayMetricsStore.getDayMetrics(date))
      DayMetricsManager.reloadMetricsData(date, true);
    else void queryClient.invalidateQueries({ queryKey: ['dayAggregateMetrics', date] });
  },
  /** What is known of the day. Reading it has it loaded when that is due. */
  getMetricsSnapshotForDate(date: string): readonly DayAggregateMetric[] {
    if (isDue(date)) DayMetricsManager.reloadMetricsData(date);
    return DayMetricsStore.getDayMetrics(date) ?? NO_METRICS;
  },
};
