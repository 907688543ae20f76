/*
 * Ties the metrics of a day to React: the hook follows the store for its date, reads the snapshot
 * through the manager and has it reload when the app returns to the foreground.
 */
import { useCallback, useSyncExternalStore } from 'react';

import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';

import { DayMetricsManager } from './DayMetricsManager';
import { type DayAggregateMetric, DayMetricsStore } from './DayMetricsStore';

/** The day's sums, live. The list is empty until they have come. */
export function useDayAggregateMetrics(date: string): readonly DayAggregateMetric[] {
  useDoOnAppForegrounded(() => DayMetricsManager.reloadMetricsData(date));
  // React subscribes anew whenever this function changes its identity, so it depends on the date
  // alone.
  return useSyncExternalStore(
    useCallback((listener: () => void) => DayMetricsStore.subscribe(date, listener), [date]),
    () => DayMetricsManager.getMetricsSnapshotForDate(date),
  );
}

export const getValueForAggregateMetric = (
  metrics: readonly DayAggregateMetric[],
  type: string,
): number | null => metrics.find((metric) => metric.type === type)?.value ?? null;
