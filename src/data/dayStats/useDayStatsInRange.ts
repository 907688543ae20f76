/*
 * Starts a pull for the range and, apart from it, observes the same range in the local database.
 * What the screen shows comes from the stored rows, converted for reading, and not from the pull's
 * result.
 */
import { useMemo } from 'react';
import { map } from 'rxjs';

import { usePull } from '@/data/sync/usePull';
import { useDataFetchState } from '@/data/useDataFetchState';

import { getDayStatsInRangeQuery } from './dayStatsQueries';
import { maybeSyncDayStats } from './maybeSyncDayStats';
import { databaseDayStatsToUiDayStats } from './UiDayStat';

export const pullDayStats = (from: Date, to: Date) => maybeSyncDayStats(from, to);

/** The days of the range, oldest first, live. The bounds may be dates or milliseconds. */
export function useDayStatsInRange(from: Date | number, to: Date | number) {
  // Numbers compare by value, so new but equal dates on each render don't build the query again.
  const [start, end] = [Number(from), Number(to)];
  usePull('day_stats', pullDayStats, start, end);
  const days = useMemo(
    () => getDayStatsInRangeQuery(start, end).observe().pipe(map(databaseDayStatsToUiDayStats)),
    [start, end],
  );
  return useDataFetchState(days, 'Error fetching day stats: ');
}
