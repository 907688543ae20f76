import { useMemo } from 'react';
import type { Observable } from 'rxjs';

import { getAnomaliesInRangeQuery } from '@/data/anomalies/getAnomaliesInRangeQuery';
import { pullAnomalies } from '@/data/anomalies/maybeSyncAnomalies';
import type { DataFetchState } from '@/data/dataFetchState';
import type { AnomaliesModel } from '@/data/dbConfig/AnomaliesSchema';
import { observeRecords } from '@/data/observeRecords';
import { type Pull, usePull } from '@/data/sync/usePull';
import { useObservedState } from '@/data/useObservedState';

/** A rapid change of glucose that the backend has found. */
export interface UiAnomaly {
  id: string;
  startTime: number;
  type: string;
}

export const databaseAnomaliesToUiAnomalies = (rows: readonly AnomaliesModel[]): UiAnomaly[] =>
  rows.map(({ id, startTime, type }) => ({ id, startTime: startTime ?? 0, type }));

/** The anomalies that begin in the range, oldest first, live. It pulls nothing. */
export const queryAnomaliesInRange$ = (start: number, end: number): Observable<DataFetchState<UiAnomaly[]>> =>
  observeRecords(getAnomaliesInRangeQuery(start, end), databaseAnomaliesToUiAnomalies);

export const useMaybeSyncAnomalies = (start: number, end: number): Pull =>
  usePull('anomalies', pullAnomalies, start, end);

/** Pulls the range and follows its anomalies. */
export function useAnomaliesInRange(start: number, end: number) {
  useMaybeSyncAnomalies(start, end);
  const anomalies = useMemo(() => queryAnomaliesInRange$(start, end), [start, end]);
  return useObservedState(anomalies, 'Error fetching anomalies: ');
}
