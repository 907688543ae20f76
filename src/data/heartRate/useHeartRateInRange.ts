/*
 * Watches the stored heart rate rows of a range and hands them to a component as plain pairs of
 * time and value. The observable is kept between renders and built anew when `start` or `end`
 * changes.
 */
import { useMemo } from 'react';
import { of } from 'rxjs';

import { dataFetchSucceededWithNoValue } from '@/data/dataFetchState';
import type { HeartRateModel } from '@/data/dbConfig/HeartRateSchema';
import { observeRecords } from '@/data/observeRecords';
import { useObservedState } from '@/data/useObservedState';

import { getHeartRateInRangeQuery } from './heartRateQueries';

interface HeartRate {
  time: number;
  value: number;
}
/**
 * One shared array, so the result keeps its identity while there is no value. A fresh one at each
 * render would rerun the effects that depend on it.
 */
const NONE: HeartRate[] = [];

const toHeartRates = (rows: HeartRateModel[]): HeartRate[] =>
  rows.map(({ timestamp, value }) => ({ time: timestamp, value }));

/** The samples of the range, oldest first, live. Without an end there are none. It pulls nothing. */
export function useHeartRateInRange(start: number, end: number | null): HeartRate[] {
  const samples = useMemo(
    () =>
      end === null
        ? of(dataFetchSucceededWithNoValue<HeartRate[]>())
        : observeRecords(getHeartRateInRangeQuery(start, end), toHeartRates),
    [start, end],
  );
  return useObservedState(samples, 'Error fetching heart rate: ').value ?? NONE;
}
