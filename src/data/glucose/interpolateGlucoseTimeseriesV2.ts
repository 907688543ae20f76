import { endOfDay } from 'date-fns/endOfDay';
import { isToday } from 'date-fns/isToday';

import type { IgnoredGlucoseRange } from '@/data/ignoredGlucose/IgnoredGlucoseRange';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import { FAKE_DATA_VALUE } from './chartConstants';
import type { ChartGlucosePoint } from './ChartGlucosePoint';
import type { ChartReading } from './formatGlucoseMetricsV2';
import { MAX_GLUCOSE_LINE, MIN_GLUCOSE_LINE } from './glucoseDisplayRange';

const LONGEST_GAP_MINUTES = 30;
const STELO = 'timeseries_stelo';

interface Options {
  /** Until when the series goes on after the last reading: now for today, else the end of the day. */
  maxLimit?: number;
  /** Values at or beyond these are out of range. */
  minMaxValueRange?: readonly [min: number, max: number];
  limitValuesToDesiredTimeRange?: boolean;
  stepSizeInMinutes?: number;
  ignoredGlucose?: readonly Pick<IgnoredGlucoseRange, 'startTime' | 'endTime'>[];
}

const toMinute = (time: number) => Math.floor(time / MINUTE_MS) * MINUTE_MS;
/** In less time than `roundToDecimals`: a day has more than a thousand of them. */
const toTwoDecimals = (value: number) => Math.round(value * 100) / 100;

/** Hidden points for the minutes before the first reading. */
function pointsBefore(first: ChartReading, start: number): ChartGlucosePoint[] {
  const end = toMinute(first.timestamp - MINUTE_MS);
  const points: ChartGlucosePoint[] = [];
  if (start >= end) return points;
  for (let timestamp = toMinute(start); timestamp <= end; timestamp += MINUTE_MS)
    points.push({
      type: 'glucose',
      zone: null,
      time: new Date(timestamp),
      timestamp,
      value: FAKE_DATA_VALUE,
      displayValue: '--',
      valueOutOfRange: false,
      hideValue: true,
      pending: false,
      kind: first.kind ?? 'timeseries',
      sourceIsSteloStreaming: false,
    });
  return points;
}

/** The readings with steps between them. After a reading that is followed by a long gap nothing is shown. */
function pointsOfReadings(
  readings: readonly ChartReading[],
  stepMinutes: number,
  [min, max]: readonly [number, number],
): ChartGlucosePoint[] {
  const step = stepMinutes * MINUTE_MS;
  const points: ChartGlucosePoint[] = [];
  readings.forEach((reading, index) => {
    const next = readings[index + 1] ?? { timestamp: reading.timestamp + 1, value: reading.value };
    if (reading.timestamp >= next.timestamp) return;
    const steps = (next.timestamp - reading.timestamp) / step;
    const rise = (next.value - reading.value) / steps;
    const isGap = steps > LONGEST_GAP_MINUTES / stepMinutes;
    // Readings of this sensor stand alone.
    const drawn = reading.kind === STELO ? 1 : steps;
    for (let count = 0; count < drawn; count += 1) {
      const value = toTwoDecimals(reading.value + count * rise);
      const timestamp = reading.timestamp + count * step;
      const valueOutOfRange = value >= max || value <= min;
      points.push({
        ...reading,
        time: new Date(timestamp),
        timestamp,
        value,
        valueOutOfRange,
        hideValue: isGap || valueOutOfRange,
        pending: false,
        sourceIsSteloStreaming: reading.kind === STELO,
      });
    }
  });
  return points;
}

/** Hidden points that go on flat from the last one. Today their glucose is still to come. */
function pointsAfter(last: ChartGlucosePoint, limit: number, step: number): ChartGlucosePoint[] {
  const pending = isToday(last.time);
  const points: ChartGlucosePoint[] = [];
  for (let { timestamp } = last; timestamp < limit; timestamp += step)
    points.push({
      ...last,
      time: new Date(timestamp),
      timestamp,
      hideValue: true,
      zone: null,
      pending,
      valueOutOfRange: false,
    });
  return points;
}

/** Turns readings into a series with a point for each step of time, which says where a line is drawn and how. */
export function interpolateGlucoseTimeseriesV2(
  readings: readonly ChartReading[],
  [start, end]: readonly [start: number, end: number],
  options: Options = {},
): ChartGlucosePoint[] {
  const [first] = readings;
  if (!first) return [];
  const {
    ignoredGlucose = [],
    limitValuesToDesiredTimeRange = true,
    maxLimit = isToday(first.time) ? Date.now() : endOfDay(first.time).getTime(),
    minMaxValueRange = [MIN_GLUCOSE_LINE, MAX_GLUCOSE_LINE],
    stepSizeInMinutes = 1,
  } = options;

  const known = [
    ...pointsBefore(first, start),
    ...pointsOfReadings(readings, stepSizeInMinutes, minMaxValueRange),
  ];
  const last = known.at(-1);
  const points = last ? [...known, ...pointsAfter(last, maxLimit, stepSizeInMinutes * MINUTE_MS)] : known;

  for (const { startTime, endTime } of ignoredGlucose)
    if (endTime !== null)
      for (const point of points)
        if (startTime <= point.timestamp && point.timestamp <= endTime) point.type = 'ignored_glucose';

  return limitValuesToDesiredTimeRange
    ? points.filter(({ timestamp }) => start <= timestamp && timestamp <= end)
    : points;
}
