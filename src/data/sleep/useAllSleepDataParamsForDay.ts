import { endOfDay } from 'date-fns/endOfDay';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import isEqual from 'fast-deep-equal';
import { useMemo } from 'react';
import { distinctUntilChanged, map, type Observable } from 'rxjs';

import { findEntriesByTypesAndRangeQuery } from '@/data/logs/logQueries';
import { whenPulled } from '@/data/sync/whenPulled';
import { useDataFetchState } from '@/data/useDataFetchState';
import { useMaybeSyncZonesAndLogs } from '@/data/zones/useMaybeSyncZonesAndLogs';
import { getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';

import { getAllSleepDataParamsFromDatabaseLogs, type SleepDataParams } from './SleepDataParams';

/** Where the logs of a "yyyy-MM-dd" day's nights begin and end. */
function getReachOfNights(day: string): [from: number, to: number] {
  const date = parseDate(day);
  return [startOfDay(subDays(date, 1)).getTime(), endOfDay(date).getTime()];
}

/** The nights that begin or end on the day, live. It pulls nothing. */
export function queryNightsOfDay$(day: string): Observable<SleepDataParams[]> {
  const [from, to] = getReachOfNights(day);
  return findEntriesByTypesAndRangeQuery(['SLEEP'], from, to)
    .observe()
    .pipe(
      map((logs) =>
        getAllSleepDataParamsFromDatabaseLogs(logs, from, to).filter(
          ({ wentToBedAt, outOfBedAt }) => isSameDay(wentToBedAt, to) || isSameDay(outOfBedAt, to),
        ),
      ),
      distinctUntilChanged(isEqual),
    );
}

/** The nights that begin or end on the "yyyy-MM-dd" day. */
export function useAllSleepDataParamsForDay(day: string = getTodaysDateFormatted()) {
  const pull = useMaybeSyncZonesAndLogs(...getReachOfNights(day));
  const nights = useMemo(() => queryNightsOfDay$(day), [day]);
  return whenPulled(useDataFetchState(nights, 'Error fetching sleep entries: '), pull);
}
