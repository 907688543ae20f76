import { useMemo } from 'react';
import { map } from 'rxjs';

import { getLogsWithIds } from '@/data/logs/logQueries';
import { useDataFetchState } from '@/data/useDataFetchState';

import { databaseEntriesToUIEntries } from './databaseEntryToUiEntry';

/** The local logs that the backend knows by these ids, live. */
export function useEntriesWithIds(ids: readonly string[]) {
  const key = ids.join(); // callers may write the list anew in each render
  const entries = useMemo(
    () => getLogsWithIds(key.split(',')).observe().pipe(map(databaseEntriesToUIEntries)),
    [key],
  );
  return useDataFetchState(entries, 'Error fetching entries: ');
}
