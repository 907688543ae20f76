/*
 * Reads logs of given types in a time range from the local database and keeps them live. The hook
 * also has the range synced and joins both states, so that its result reflects the pull as well as
 * the query.
 */
import { useMemo } from 'react';
import { map, type Observable } from 'rxjs';

import { findEntriesByTypesAndRangeQuery } from '@/data/logs/logQueries';
import { whenPulled } from '@/data/sync/whenPulled';
import { useDataFetchState } from '@/data/useDataFetchState';
import { useMaybeSyncZonesAndLogs } from '@/data/zones/useMaybeSyncZonesAndLogs';

import { databaseEntriesToUIEntries } from './databaseEntryToUiEntry';
import type { UiEntry } from './UiEntry';

/** The active logs of these types, newest first, live. It pulls nothing. */
export const queryEntriesByTypeAndRange$ = (
  types: readonly string[],
  from: number,
  to: number,
): Observable<UiEntry[]> =>
  findEntriesByTypesAndRangeQuery(types, from, to).observe().pipe(map(databaseEntriesToUIEntries));

export function useEntriesByTypeAndRange(types: readonly string[], from: number, to: number) {
  const pull = useMaybeSyncZonesAndLogs(from, to);
  const key = types.join(); // callers may write the list anew in each render
  // The types are rebuilt from the key, so a new array with the same content keeps the running
  // query instead of starting another.
  const entries = useMemo(() => queryEntriesByTypeAndRange$(key.split(','), from, to), [key, from, to]);
  return whenPulled(useDataFetchState(entries, 'Error fetching entries: '), pull);
}
