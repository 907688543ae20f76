import { map, type Observable, ReplaySubject, share } from 'rxjs';

import { useDataFetchState } from '@/data/useDataFetchState';

import { getMostRecentGlucoseQuery } from './glucoseQueries';
import { databaseGlucoseToUiGlucose, type UiGlucose } from './UiGlucose';

const observed = new Map<string, Observable<UiGlucose | null>>();

/** However many ask, the local readings are observed once, and only as long as somebody asks. */
function observeMostRecentGlucose(kinds: readonly string[]): Observable<UiGlucose | null> {
  const key = kinds.join();
  const reading =
    observed.get(key) ??
    getMostRecentGlucoseQuery(kinds)
      .observe()
      .pipe(
        map(([row]) => (row ? databaseGlucoseToUiGlucose(row) : null)),
        share({ connector: () => new ReplaySubject(1) }),
      );
  observed.set(key, reading);
  return reading;
}

/** The newest reading of these kinds; without any the value is null. */
export const useGetMostRecentGlucose = (kinds: readonly string[]) =>
  useDataFetchState(observeMostRecentGlucose(kinds), 'Error fetching glucose: ');
