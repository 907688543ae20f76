import { endOfDay } from 'date-fns/endOfDay';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import isEqual from 'fast-deep-equal';
import { useMemo } from 'react';
import { distinctUntilChanged, map } from 'rxjs';

import { findEntriesByTypesAndRangeQuery } from '@/data/logs/logQueries';
import { useDataFetchState } from '@/data/useDataFetchState';
import { useMaybeSyncZonesAndLogs } from '@/data/zones/useMaybeSyncZonesAndLogs';
import { getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';

import { getAllSleepDataParamsFromDatabaseLogs } from './SleepDataParams';

const observeNights = (from: number, to: number) =>
  findEntriesByTypesAndRangeQuery(['SLEEP'], from, to)
    .observe()
    .pipe(
      map((logs) =>
        getAllSleepDataParamsFromDatabaseLogs(logs, from, to).filter(
          ({ wentToBedAt, outOfBedAt }) => isSameDay(wentToBedAt, to) || isSameDay(outOfBedAt, to),
        ),
      ),
      distinctUntilChanged(isEqual),
    );

/** The nights that begin or end on the "yyyy-MM-dd" day. */
export function useAllSleepDataParamsForDay(day: string = getTodaysDateFormatted()) {
  const date = parseDate(day);
  const from = startOfDay(subDays(date, 1)).getTime();
  const to = endOfDay(date).getTime();
  useMaybeSyncZonesAndLogs(from, to);
  const nights = useMemo(() => observeNights(from, to), [from, to]);
  return useDataFetchState(nights, 'Error fetching sleep entries: ');
}
