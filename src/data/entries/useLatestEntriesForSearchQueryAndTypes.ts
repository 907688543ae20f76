import isEqual from 'fast-deep-equal';
import { useMemo } from 'react';
import { distinctUntilChanged, map, type Observable } from 'rxjs';

import type { DataFetchState } from '@/data/dataFetchState';
import { findEntriesByNoteAndTypes } from '@/data/logs/logQueries';
import { useDataFetchState } from '@/data/useDataFetchState';

import { databaseEntriesToUIEntries } from './databaseEntryToUiEntry';
import { isInTimeOfDayWindow, type TimeOfDayWindow } from './timeOfDayWindow';
import type { UiEntry } from './UiEntry';

interface Search {
  types: readonly string[];
  /** Each of its words must stand in the title or the note. */
  searchQuery?: string;
  limit?: number;
  timeOfDayWindow?: TimeOfDayWindow;
}

/** Most logs fall out of the window, so more are read than are wanted. */
const READ_PER_WANTED = 4;

function latestEntries$({ limit = 30, searchQuery, timeOfDayWindow, types }: Search): Observable<UiEntry[]> {
  const count = timeOfDayWindow ? limit * READ_PER_WANTED : limit;
  const isWanted = ({ timestamp }: { timestamp: number }) =>
    !timeOfDayWindow || isInTimeOfDayWindow(timestamp, timeOfDayWindow);
  return findEntriesByNoteAndTypes(searchQuery ?? null, types, count)
    .observe()
    .pipe(
      map((rows) => databaseEntriesToUIEntries(rows.filter(isWanted).slice(0, limit))),
      distinctUntilChanged<UiEntry[]>(isEqual),
    );
}

/** The newest logs of these types that match, live. */
export function useLatestEntriesForSearchQueryAndTypes({
  limit,
  searchQuery,
  timeOfDayWindow,
  types,
}: Search): DataFetchState<UiEntry[]> {
  const entries = useMemo(
    () => latestEntries$({ limit, searchQuery, timeOfDayWindow, types }),
    [limit, searchQuery, timeOfDayWindow, types],
  );
  return useDataFetchState(entries, 'Error fetching entries: ');
}
