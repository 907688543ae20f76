import { subDays } from 'date-fns/subDays';
import { useMemo } from 'react';
import { map } from 'rxjs';

import { getMostRecentDayStatsWithWeightQuery } from '@/data/dayStats/dayStatsQueries';
import { useDataFetchState } from '@/data/useDataFetchState';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { roundToDecimals } from '@/lib/roundToDecimals';

export interface WeightReading {
  /** The day's average in pounds. */
  value: number;
  /** "yyyy-MM-dd" */
  date: string;
  unit: 'lbs';
}

/** The newest day with a weight, live, as the day statistics have it. */
export function useMostRecentDayStatWeight() {
  const weight = useMemo(
    () =>
      getMostRecentDayStatsWithWeightQuery()
        .observe()
        .pipe(
          map(([day]): WeightReading | null =>
            typeof day?.weightAvg === 'number'
              ? { value: day.weightAvg, date: day.clientDateStr, unit: 'lbs' }
              : null,
          ),
        ),
    [],
  );
  return useDataFetchState(weight, 'Error fetching most recent weight: ');
}

interface Options {
  /** An older weight counts as none. */
  limitToWithinLastNDays?: number;
}

/** The member's latest weight to one decimal, if any is known. */
export function useMostRecentWeightData({ limitToWithinLastNDays }: Options = {}): WeightReading | undefined {
  const { value: reading } = useMostRecentDayStatWeight();
  const today = useTodaysDateStr();
  return useMemo(() => {
    if (!reading) return undefined;
    const isTooOld =
      !!limitToWithinLastNDays && parseDate(reading.date) < subDays(parseDate(today), limitToWithinLastNDays);
    return isTooOld ? undefined : { ...reading, value: roundToDecimals(reading.value, 1) };
  }, [limitToWithinLastNDays, reading, today]);
}
