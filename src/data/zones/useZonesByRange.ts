/*
 * Pulls the logs and zones of a range and follows the stored zones in it at the same time. Each
 * change in the list of zones replaces the streams of their logs, whose latest states are joined
 * into one list. That list is then combined with the state of the pull.
 */
import { useMemo } from 'react';
import { combineLatest, map, type Observable, of, switchMap, throwError } from 'rxjs';

import {
  type DataFetchState,
  dataFetchSucceededWithNoValue,
  dataFetchSucceededWithValue,
} from '@/data/dataFetchState';
import { whenPulled } from '@/data/sync/whenPulled';
import { useObservedState } from '@/data/useObservedState';

import { listEachLogOnce } from './listEachLogOnce';
import type { UiZone } from './UiZone';
import { useMaybeSyncZonesAndLogs } from './useMaybeSyncZonesAndLogs';
import { zoneContentsObservable } from './zoneObservables';
import { getActiveZonesByRangeQuery } from './zoneQueries';

type ZonesState = DataFetchState<UiZone[]>;

/** Unlike combineLatest it also answers for no streams at all. */
const combineAll = <T>(streams: Observable<T>[]): Observable<T[]> =>
  streams.length ? combineLatest(streams) : of([]);

/** The zones that lie within the range with their logs, the latest first, live. It pulls nothing. */
export const queryZonesInRange$ = (from: number, to: number): Observable<ZonesState> =>
  getActiveZonesByRangeQuery(from, to)
    .observe()
    .pipe(
      switchMap((zones) => combineAll(zones.map(zoneContentsObservable))),
      map((states) =>
        dataFetchSucceededWithValue(listEachLogOnce(states.flatMap(({ value }) => value ?? []))),
      ),
    );

/**
 * A bound of 0 counts as not known yet and gives success without a value. A range from 5 to 5 is
 * an error, delivered through the stream so that it does not throw during rendering.
 */
function zonesOf(from: number, to: number): Observable<ZonesState> {
  if (!from || !to) return of(dataFetchSucceededWithNoValue<UiZone[]>());
  if (to <= from) return throwError(() => new Error('End time must be greater than start time'));
  return queryZonesInRange$(from, to);
}

export function useZonesByRange(from: number, to: number) {
  const pull = useMaybeSyncZonesAndLogs(from, to);
  // Keeps the same stream between renders until a bound changes.
  const zones = useMemo(() => zonesOf(from, to), [from, to]);
  return whenPulled(useObservedState(zones, 'useZonesByRange: Error fetching zones: '), pull);
}
