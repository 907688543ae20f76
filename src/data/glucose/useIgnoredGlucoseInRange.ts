/*
 * Offers the stretches of ignored glucose in a range as a live local query, as a pull, and as a
 * hook that joins the two. The hook observes the database and starts the pull side by side, then
 * passes both through whenPulled, so its result takes account of the pull as well as of the local
 * rows.
 */
import { useMemo } from 'react';
import type { Observable } from 'rxjs';

import type { DataFetchState } from '@/data/dataFetchState';
import { getIgnoredGlucoseInRangeQuery } from '@/data/ignoredGlucose/getIgnoredGlucoseInRangeQuery';
import {
  databaseIgnoredGlucosesToUiIgnoredGlucoses,
  type IgnoredGlucoseRange,
} from '@/data/ignoredGlucose/IgnoredGlucoseRange';
import { pullIgnoredGlucose } from '@/data/ignoredGlucose/maybeSyncIgnoredGlucose';
import { observeRecords } from '@/data/observeRecords';
import { type Pull, usePull } from '@/data/sync/usePull';
import { whenPulled } from '@/data/sync/whenPulled';
import { useObservedState } from '@/data/useObservedState';

/** The ignored stretches that begin in the range, live. It pulls nothing. */
export const queryIgnoredGlucoseInRange$ = (
  start: number,
  end: number,
  order: 'asc' | 'desc' = 'asc',
): Observable<DataFetchState<IgnoredGlucoseRange[]>> =>
  observeRecords(
    getIgnoredGlucoseInRangeQuery(start, end, order),
    databaseIgnoredGlucosesToUiIgnoredGlucoses,
  );

/**
 * The pull function is a module-level one, so it stays the same from render to render.
 */
export const useMaybeSyncIgnoredGlucose = (start: number, end: number): Pull =>
  usePull('ignored_glucose', pullIgnoredGlucose, start, end);

/** Pulls the range and follows its ignored stretches. */
export function useIgnoredGlucoseInRange(start: number, end: number, order: 'asc' | 'desc' = 'asc') {
  const pull = useMaybeSyncIgnoredGlucose(start, end);
  // The order is part of the key: changing it builds a new query, while the pull, which knows only
  // the range, is not affected.
  const ranges = useMemo(() => queryIgnoredGlucoseInRange$(start, end, order), [start, end, order]);
  return whenPulled(useObservedState(ranges, 'Error fetching ignored glucose: '), pull);
}
