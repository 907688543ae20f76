import { addDays } from 'date-fns/addDays';
import { useMemo } from 'react';
import { map } from 'rxjs';

import { getDayStatsInRangeQuery } from '@/data/dayStats/dayStatsQueries';
import { databaseDayStatsToUiDayStats, type UiDayStat } from '@/data/dayStats/UiDayStat';
import { pullDayStats } from '@/data/dayStats/useDayStatsInRange';
import { usePull } from '@/data/sync/usePull';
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

/** The statistics of a "yyyy-MM-dd" day; when they could not be loaded, with a way to try again. */
export function useGetDayReviewMetricsData(date: string) {
  const [from, to] = useMemo(() => {
    const day = parseDate(date);
    return [addDays(day, -DAYS_BEFORE), day];
  }, [date]);
  const { isLoadingError, refetch } = usePull('day_stats', pullDayStats, from.getTime(), to.getTime());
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
  const state = useDataFetchState(data, 'Error fetching day stats: ');
  const haveFailed = isLoadingError && !state.value?.dayStats;
  return { ...state, onTryAgain: haveFailed ? refetch : undefined };
}
