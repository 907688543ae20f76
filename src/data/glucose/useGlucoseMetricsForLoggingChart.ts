import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { useMemo } from 'react';

import { parseDate } from '@/lib/dateHelper/formatDate';

import type { ChartGlucosePoint } from './ChartGlucosePoint';
import { formatGlucoseMetricsV2 } from './formatGlucoseMetricsV2';
import { interpolateGlucoseTimeseriesV2 } from './interpolateGlucoseTimeseriesV2';
import { REAL_GLUCOSE_KINDS, type UiGlucose } from './UiGlucose';
import { useGlucoseInRange } from './useGlucoseInRange';

const STEP_MINUTES = 15;

interface Options {
  /** "yyyy-MM-dd" days, the first one first. Pass the same list while its days are the same. */
  dates: readonly string[];
  /** Drawn as ignored. Pass the same one while its ends are the same. */
  ignoredRange?: readonly number[];
}

interface DailyGlucoseMetrics {
  isLoading: boolean;
  metricsByDay: Record<string, ChartGlucosePoint[]>;
}

const boundsOf = (day: string) => {
  const date = parseDate(day);
  return [startOfDay(date).getTime(), endOfDay(date).getTime()] as const;
};

/** Without days, the rest of today. */
function rangeOf(days: readonly string[]): [start: number, end: number] {
  const [first, last] = [days[0], days.at(-1)];
  const start = first ? boundsOf(first)[0] : Date.now();
  return [start, last ? boundsOf(last)[1] : endOfDay(start).getTime()];
}

function getDayMetrics(day: string, readings: readonly UiGlucose[], ignoredRange: readonly number[]) {
  const [start, end] = boundsOf(day);
  const ofDay = readings.filter(({ time }) => start <= time && time <= end);
  const [startTime, endTime] = ignoredRange;
  const isIgnoring = ignoredRange.length === 2 && startTime !== undefined && endTime !== undefined;
  return interpolateGlucoseTimeseriesV2(formatGlucoseMetricsV2(ofDay), [start, end], {
    maxLimit: end,
    stepSizeInMinutes: STEP_MINUTES,
    ignoredGlucose: isIgnoring ? [{ startTime, endTime }] : [],
  });
}

/** The measured glucose of each day, in steps of 15 minutes, for the small charts on which a time is chosen. */
export function useGlucoseMetricsForLoggingChart({ dates, ignoredRange }: Options): DailyGlucoseMetrics {
  const [start, end] = useMemo(() => rangeOf(dates), [dates]);
  const { isLoading, value: readings } = useGlucoseInRange(start, end, REAL_GLUCOSE_KINDS);
  return useMemo(() => {
    const days = dates.map((day) => [day, getDayMetrics(day, readings ?? [], ignoredRange ?? [])] as const);
    return { isLoading, metricsByDay: Object.fromEntries(days) };
  }, [dates, ignoredRange, isLoading, readings]);
}
