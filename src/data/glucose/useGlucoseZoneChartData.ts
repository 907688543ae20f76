/*
 * Joins the readings and zone that the caller passes in with the states and ignored stretches that
 * it follows itself, and shapes them for drawing. Following those two also pulls them for the
 * range.
 */
import { useMemo } from 'react';

import type { UiZone } from '@/data/zones/UiZone';

import { formatEntries } from './ChartEntry';
import { getChartMetrics } from './getChartMetrics';
import { getChartSpikeStates } from './getChartSpikeStates';
import type { UiGlucose } from './UiGlucose';
import { useGlucoseStatesInRange } from './useGlucoseStatesInRange';
import { useIgnoredGlucoseInRange } from './useIgnoredGlucoseInRange';

/** What the chart of one zone draws, live. Only the zone's own logs stand on it. */
export function useGlucoseZoneChartData(
  readings: readonly UiGlucose[],
  zone: UiZone,
  [start, end]: readonly [start: number, end: number],
) {
  const { value: states } = useGlucoseStatesInRange(start, end);
  const { value: ignoredGlucose } = useIgnoredGlucoseInRange(start, end);
  const { entries } = zone;
  // The ends are listed one by one, so a new array with the same times does not recompute. Until
  // states or stretches are there, the chart is built with empty lists in their place.
  return useMemo(
    () => ({
      metrics: getChartMetrics([start, end], readings, [], ignoredGlucose ?? []),
      entries: formatEntries(entries, readings),
      spikes: getChartSpikeStates(states ?? []),
      ignoredGlucose,
    }),
    [readings, start, end, entries, states, ignoredGlucose],
  );
}
