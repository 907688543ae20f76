import type { Observable } from 'rxjs';

import type { DataFetchState } from '@/data/dataFetchState';
import type { UiEntry } from '@/data/entries/UiEntry';
import { findEntriesByTypesAndRangeQuery } from '@/data/logs/logQueries';
import { observeRecords } from '@/data/observeRecords';
import { getSleepEntriesFromDatabaseLogs } from '@/data/sleep/SleepDataParams';

/** The nights that lie within the range, one entry each, newest first, live. It pulls nothing. */
export const queryFormattedNonOverlappingSleepEntriesInRange$ = (
  start: number,
  end: number,
): Observable<DataFetchState<UiEntry[]>> =>
  observeRecords(findEntriesByTypesAndRangeQuery(['SLEEP'], start, end), (logs) =>
    getSleepEntriesFromDatabaseLogs(logs, start, end),
  );
