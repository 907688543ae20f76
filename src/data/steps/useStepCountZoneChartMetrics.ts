/*
 * Turns step samples into evenly spaced chart points. Samples and range ends are rounded to the
 * same raster, then the range is walked slot by slot, and a slot without a sample gets 0. The hook
 * memoises the result by the identity of the sample array, so a caller that passes a new array on
 * each render computes it anew.
 */
import type { NearestMinutes } from 'date-fns';
import { roundToNearestMinutes } from 'date-fns/roundToNearestMinutes';
import { useMemo } from 'react';

import { MINUTE_MS } from '@/lib/dateHelper/units';
import { formatNumber } from '@/lib/formatNumber';

import { STEPS_INTERVAL_MINUTES } from './STEPS_INTERVAL_MINUTES';

/** The steps of one slot of a chart. */
export interface StepChartPoint {
  type: 'steps';
  time: Date;
  timestamp: number;
  value: number;
  displayValue: string;
  zone: null;
  kind: 'timeseries';
}

interface StepSample {
  time: number;
  value: number;
}

export function getStepChartPoints(
  samples: readonly StepSample[],
  [start, end]: readonly [start: number, end: number],
  nearestTo: NearestMinutes = STEPS_INTERVAL_MINUTES,
): StepChartPoint[] {
  const slotOf = (time: number) => roundToNearestMinutes(time, { nearestTo }).getTime();
  // A repeated key keeps its last entry, so samples of one slot are not added up. Samples must
  // come oldest first for the latest to win.
  const counts = new Map(samples.map(({ time, value }) => [slotOf(time), value]));
  const points: StepChartPoint[] = [];
  for (let timestamp = slotOf(start); timestamp <= slotOf(end); timestamp += nearestTo * MINUTE_MS) {
    const value = counts.get(timestamp) ?? 0;
    points.push({
      type: 'steps',
      time: new Date(timestamp),
      timestamp,
      value,
      displayValue: formatNumber(value),
      zone: null,
      kind: 'timeseries',
    });
  }
  return points;
}

/** One point for each slot of the range. */
export const useStepCountZoneChartMetrics = (
  samples: readonly StepSample[],
  [start, end]: readonly [start: number, end: number],
  nearestTo: NearestMinutes = STEPS_INTERVAL_MINUTES,
) => useMemo(() => getStepChartPoints(samples, [start, end], nearestTo), [samples, start, end, nearestTo]);
