/*
 * Gives a page the live state of a single log, looked up by its public id in the local database.
 */
import { useMemo } from 'react';
import { map } from 'rxjs';

import { dataFetchHasError, dataFetchSucceededWithValue } from '@/data/dataFetchState';
import { getLogByPubIdQuery } from '@/data/logs/logQueries';
import { useObservedState } from '@/data/useObservedState';

import { databaseEntryToUiEntry } from './databaseEntryToUiEntry';
import type { UiEntry } from './UiEntry';

/** Follows one log. A deleted one is found too, so that its page can close. */
export function useEntryById(id: string) {
  // The query yields a list, of which the first row counts. An empty list becomes an error state
  // rather than an empty value. Another id starts a new query.
  const entry = useMemo(
    () =>
      getLogByPubIdQuery(id)
        .observe()
        .pipe(
          map(([log]) =>
            log
              ? dataFetchSucceededWithValue(databaseEntryToUiEntry(log))
              : dataFetchHasError<UiEntry>(`Entry with id ${id} not found`),
          ),
        ),
    [id],
  );
  return useObservedState(entry, 'Error fetching entry: ');
}
