import isEqual from 'fast-deep-equal';
import { distinctUntilChanged, map, type Observable } from 'rxjs';

import type { Query } from '@/lib/database/Query';
import type { Row, Table } from '@/lib/database/table';

import { type DataFetchState, dataFetchSucceededWithValue } from './dataFetchState';

/** Screen records of local rows, live. Rows that are written anew with the same content tell nobody. */
export const observeRecords = <T extends Table, R>(
  query: Query<T>,
  toRecords: (rows: Row<T>[]) => R[],
): Observable<DataFetchState<R[]>> =>
  query.observe().pipe(map(toRecords), distinctUntilChanged(isEqual), map(dataFetchSucceededWithValue));
