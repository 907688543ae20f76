import { useEffect, useMemo } from 'react';
import { map } from 'rxjs';

import { syncInBackground } from '@/data/sync/syncInBackground';
import { useDataFetchState } from '@/data/useDataFetchState';

import { getDayStatsInRangeQuery } from './dayStatsQueries';
import { maybeSyncDayStats } from './maybeSyncDayStats';
import { databaseDayStatsToUiDayStats } from './UiDayStat';

/** The days of the range, oldest first, live. The bounds may be dates or milliseconds. */
export function useDayStatsInRange(from: Date | number, to: Date | number) {
  const [start, end] = [Number(from), Number(to)];
  useEffect(() => {
    syncInBackground('day_stats', maybeSyncDayStats(new Date(start), new Date(end)));
  }, [start, end]);
  const days = useMemo(
    () => getDayStatsInRangeQuery(start, end).observe().pipe(map(databaseDayStatsToUiDayStats)),
    [start, end],
  );
  return useDataFetchState(days, 'Error fetching day stats: ');
}
