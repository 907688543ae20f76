import { useMemo, useState } from 'react';
import type { Observable } from 'rxjs';

import type { DataFetchState } from '@/data/dataFetchState';
import { observeRecords } from '@/data/observeRecords';
import { type Pull, usePull } from '@/data/sync/usePull';
import { whenPulled } from '@/data/sync/whenPulled';
import { useObservedState } from '@/data/useObservedState';

import { getGlucoseInRangeQuery } from './glucoseQueries';
import { maybeSyncGlucose } from './maybeSyncGlucose';
import { databaseGlucoseToUiGlucoseArray, type UiGlucose } from './UiGlucose';

/** The readings of the range, oldest first, live. Without kinds, those of every kind. It pulls nothing. */
export const queryGlucoseInRange$ = (
  start: number,
  end: number,
  kinds?: readonly string[],
): Observable<DataFetchState<UiGlucose[]>> =>
  observeRecords(getGlucoseInRangeQuery(start, end, kinds), databaseGlucoseToUiGlucoseArray);

const pullGlucose = (from: Date, to: Date) => maybeSyncGlucose(from, to);

export const useMaybeSyncGlucose = (start: number, end: number): Pull =>
  usePull('glucose', pullGlucose, start, end);

/** Pulls the range and follows its readings. The kinds are those of the first call. */
export function useGlucoseInRange(start: number, end: number, kinds?: readonly string[]) {
  const [firstKinds] = useState(kinds);
  const pull = useMaybeSyncGlucose(start, end);
  const readings = useMemo(() => queryGlucoseInRange$(start, end, firstKinds), [start, end, firstKinds]);
  return whenPulled(useObservedState(readings, 'Error fetching glucose: '), pull);
}
