/*
 * Pulls the records of a time window from the backend and joins the local ones into one chart
 * source. Seven local queries are combined into a single stream, which the hook observes while
 * separate sync hooks fill the tables behind it. A remembered chart bridges the time in which the
 * stream is still loading. What the stream then delivers is remembered in turn, when the phone is
 * idle.
 */
import { addDays } from 'date-fns/addDays';
import isEqual from 'fast-deep-equal';
import { useEffect, useMemo, useState } from 'react';
import { combineLatest, distinctUntilChanged, map, type Observable } from 'rxjs';

import {
  dataFetchHasError,
  dataFetchIsLoading,
  type DataFetchState,
  dataFetchSucceededWithValue,
} from '@/data/dataFetchState';
import { queryEntriesByTypeAndRange$ } from '@/data/entries/useEntriesByTypeAndRange';
import { queryFormattedNonOverlappingSleepEntriesInRange$ } from '@/data/glucose/sleepEntriesInRange';
import { queryAnomaliesInRange$, useMaybeSyncAnomalies } from '@/data/glucose/useAnomaliesInRange';
import { queryGlucoseInRange$, useMaybeSyncGlucose } from '@/data/glucose/useGlucoseInRange';
import {
  queryGlucoseStatesInRange$,
  useMaybeSyncGlucoseStates,
} from '@/data/glucose/useGlucoseStatesInRange';
import {
  queryIgnoredGlucoseInRange$,
  useMaybeSyncIgnoredGlucose,
} from '@/data/glucose/useIgnoredGlucoseInRange';
import { useObservedState } from '@/data/useObservedState';
import { extendEndTimeForZonesExtendedIntoNextDay } from '@/data/zones/extendEndTimeForZonesExtendedIntoNextDay';
import { useMaybeSyncZonesAndLogs } from '@/data/zones/useMaybeSyncZonesAndLogs';
import { queryZonesInRange$ } from '@/data/zones/useZonesByRange';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { runWhenIdle } from '@/lib/runWhenIdle';

import type { ChartSourceData } from './ChartSourceData';
import { getRememberedChart, rememberChart } from './rememberedChart';

/**
 * One shared object, so that the memo at the end of the hook gets the same state on each render
 * while it waits.
 */
const WAITING = dataFetchIsLoading<ChartSourceData>();

/**
 * Nothing comes out until all seven queries have answered once; after that, a change in one of
 * them builds a new source.
 */
function observeChartData(start: number, end: number): Observable<DataFetchState<ChartSourceData>> {
  const zoneEnd = extendEndTimeForZonesExtendedIntoNextDay(end);
  // Sleep and glucose states reach back a day, and ignored glucose three days, so that what began
  // before the window is found too.
  const dayBefore = addDays(start, -1).getTime();
  return combineLatest([
    queryGlucoseInRange$(start, zoneEnd),
    queryZonesInRange$(start, zoneEnd),
    queryFormattedNonOverlappingSleepEntriesInRange$(dayBefore, addDays(end, 1).getTime()),
    queryGlucoseStatesInRange$(dayBefore, end),
    queryAnomaliesInRange$(start, end),
    queryIgnoredGlucoseInRange$(addDays(start, -3).getTime(), end),
    queryEntriesByTypeAndRange$(['LIFESTYLE'], start, end),
  ]).pipe(
    map(([metrics, zones, sleep, glucoseStates, anomalies, ignoredGlucose, lifestyle]) => {
      // The lifestyle entries are absent here because they arrive as a plain list, without an
      // error or a loading state.
      const states = [metrics, zones, sleep, glucoseStates, anomalies, ignoredGlucose];
      if (states.some(({ error }) => error)) {
        const messages = [metrics, zones, sleep].flatMap(({ error }) => error?.message ?? []);
        return dataFetchHasError<ChartSourceData>(`Error fetching chart data: ${messages.join(' ')}`);
      }
      return dataFetchSucceededWithValue<ChartSourceData>({
        range: [start, end],
        metrics: metrics.value,
        zones: zones.value,
        sleep: sleep.value,
        glucoseStates: glucoseStates.value,
        anomalies: anomalies.value,
        ignoredGlucose: ignoredGlucose.value,
        lifestyle,
      });
    }),
    distinctUntilChanged(isEqual),
  );
}

/** Keeps what a window that reaches the present shows, unless the member signs out first. */
function useRememberChart(source: ChartSourceData | null): void {
  useEffect(() => {
    // A window that has already ended is not kept, since a start could not use it for the present.
    if (!source || source.range[1] < Date.now()) return;
    // The watch begins before the wait for an idle moment. A sign-out in between makes the check
    // false, and the chart of the former member is not written back.
    const isStillSignedIn = watchSignOut();
    return runWhenIdle(() => isStillSignedIn() && rememberChart(source));
  }, [source]);
}

/**
 * Pulls the window and follows it. A new window leaves the old one on screen until all of it is in. At the
 * start of the app, today's is there at once. Without one to remember, as after a sign-in, today's waits for the pull of
 * its readings: a line that ends at midnight would look complete.
 */
export function useChartDataInRange(start: number, end: number): DataFetchState<ChartSourceData> {
  const pull = useMaybeSyncGlucose(start, end);
  useMaybeSyncZonesAndLogs(start, end);
  useMaybeSyncAnomalies(start, end);
  useMaybeSyncGlucoseStates(start, end);
  useMaybeSyncIgnoredGlucose(start, end);
  // A new stream is made when the window changes, not on each render; otherwise the hook would
  // subscribe again and again.
  const source = useMemo(() => observeChartData(start, end), [start, end]);
  const local = useObservedState(source, 'Error fetching glucose: ');
  // Read once, on mount. Windows chosen later do not look into the storage again.
  const [remembered] = useState(() => getRememberedChart(start, end));
  // Waiting applies to a first window that reaches the present and has nothing remembered. It ends
  // during render as soon as the pull is no longer pending, also when the pull failed, and is
  // never set again.
  const [isWaiting, setIsWaiting] = useState(() => !remembered && end >= Date.now());
  // Later pulls of the same chart leave it on view.
  if (isWaiting && !pull.isPending) setIsWaiting(false);
  const state = isWaiting ? WAITING : local;
  // It gets the observed state and not the remembered chart, which therefore is not written back
  // as if it were new.
  useRememberChart(state.value);
  return useMemo(
    () => (state.isLoading && remembered ? dataFetchSucceededWithValue(remembered) : state),
    [remembered, state],
  );
}
