import { addDays } from 'date-fns/addDays';
import { useEffect, useMemo } from 'react';
import { map } from 'rxjs';

import { getDayStatsInRangeQuery } from '@/data/dayStats/dayStatsQueries';
import { maybeSyncDayStats } from '@/data/dayStats/maybeSyncDayStats';
import { databaseDayStatsToUiDayStats, type UiDayStat } from '@/data/dayStats/UiDayStat';
import { syncInBackground } from '@/data/sync/syncInBackground';
import { useDataFetchState } from '@/data/useDataFetchState';
import { parseDate } from '@/lib/dateHelper/formatDate';

const DAYS_BEFORE = 7;

export interface DayReviewMetricsData {
  /** For a moment after a change of the day still the last one. */
  date: string;
  /** Null for a day without statistics. */
  dayStats: UiDayStat | null;
  /** Those of the week before, and of the day itself, oldest first. */
  dayStatsHistory: UiDayStat[];
}

/** The statistics of a "yyyy-MM-dd" day. */
export function useGetDayReviewMetricsData(date: string) {
  const [from, to] = useMemo(() => {
    const day = parseDate(date);
    return [addDays(day, -DAYS_BEFORE), day];
  }, [date]);
  useEffect(() => syncInBackground('day_stats', maybeSyncDayStats(from, to)), [from, to]);
  const data = useMemo(
    () =>
      getDayStatsInRangeQuery(from.getTime(), to.getTime())
        .observe()
        .pipe(
          map((rows): DayReviewMetricsData => {
            const dayStatsHistory = databaseDayStatsToUiDayStats(rows);
            const dayStats = dayStatsHistory.find(({ clientDate }) => clientDate === to.getTime());
            return { date, dayStats: dayStats ?? null, dayStatsHistory };
          }),
        ),
    [date, from, to],
  );
  return useDataFetchState(data, 'Error fetching day stats: ');
}
