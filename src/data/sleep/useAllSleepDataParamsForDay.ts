/*
 * Watches the sleep logs in the database and turns them into the nights of one day. The hook pulls
 * the same reach of time that the query reads, and joins the state of the live query with that of
 * the pull.
 */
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
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';

import { getAllSleepDataParamsFromDatabaseLogs, type SleepDataParams } from './SleepDataParams';

/** Where the logs of a day's nights begin and end. */
const getReachOfNights = (dayStart: number): [from: number, to: number] => [
  startOfDay(subDays(dayStart, 1)).getTime(),
  endOfDay(dayStart).getTime(),
];

/** The nights that begin or end on the day, live. It pulls nothing. */
export function queryNightsOfDay$(dayStart: number): Observable<SleepDataParams[]> {
  // The reach starts a day early, because a night that ends on this day may have begun the evening
  // before. For 3 November it runs from 2 November 00:00 to the end of 3 November.
  const [from, to] = getReachOfNights(dayStart);
  // As `to` lies on the day itself, the filter keeps a night from 2 November 23:00 to 3 November
  // 07:00 by its end, and drops one that lies wholly on 2 November. The deep comparison holds back
  // a change of the logs that leaves the nights equal.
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
export function useAllSleepDataParamsForDay(day: string) {
  const [start] = useTimeRangeForDay(day);
  const pull = useMaybeSyncZonesAndLogs(...getReachOfNights(start));
  // Keeps the same observable between renders for as long as the start of the day is the same.
  const nights = useMemo(() => queryNightsOfDay$(start), [start]);
  return whenPulled(useDataFetchState(nights, 'Error fetching sleep entries: '), pull);
}
