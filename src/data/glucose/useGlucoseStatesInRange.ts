/*
 * Offers the glucose states of a range in three forms: a live query on the local database, a pull
 * from the backend, and a hook that does both. Pulled states reach the screen by way of the
 * database, which the live query observes.
 */
import { useMemo } from 'react';
import type { Observable } from 'rxjs';

import type { DataFetchState } from '@/data/dataFetchState';
import { getGlucoseStatesInRangeQuery } from '@/data/glucoseStates/getGlucoseStatesInRangeQuery';
import { pullGlucoseStates } from '@/data/glucoseStates/maybeSyncGlucoseStates';
import { observeRecords } from '@/data/observeRecords';
import { type Pull, usePull } from '@/data/sync/usePull';
import { useObservedState } from '@/data/useObservedState';

import { databaseGlucoseStatesToUiGlucoseStates, type UiGlucoseState } from './UiGlucoseState';

/** The states that begin in the range, oldest first, live. It pulls nothing. */
export const queryGlucoseStatesInRange$ = (
  start: number,
  end: number,
): Observable<DataFetchState<UiGlucoseState[]>> =>
  observeRecords(getGlucoseStatesInRangeQuery(start, end), databaseGlucoseStatesToUiGlucoseStates);

export const useMaybeSyncGlucoseStates = (start: number, end: number): Pull =>
  usePull('glucose_states', pullGlucoseStates, start, end);

/** Pulls the range and follows its states. */
export function useGlucoseStatesInRange(start: number, end: number) {
  // Its result is not used, so what the hook returns rests on the local rows alone, whatever the
  // pull is doing.
  useMaybeSyncGlucoseStates(start, end);
  // The observable is kept while the range is the same; a new one on each render would mean
  // subscribing anew each time.
  const states = useMemo(() => queryGlucoseStatesInRange$(start, end), [start, end]);
  return useObservedState(states, 'Error fetching glucose states: ');
}
