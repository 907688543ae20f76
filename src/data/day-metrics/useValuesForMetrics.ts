/*
 * Turns a day's list of metrics into a record keyed by type, limited to the requested types that
 * are supported.
 */
import { useMemo } from 'react';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { isSupportedMetric } from '@/data/trends/metricKeys';

import { getValueForAggregateMetric, useDayAggregateMetrics } from './useDayAggregateMetrics';

export type ValuesByMetric = Partial<Record<SupportedTargetMetricType, number>>;

/** What the member has reached on a day. A metric without a value is left out. */
export function useValuesForMetrics(
  metricTypes: readonly SupportedTargetMetricType[],
  clientDate: string,
): ValuesByMetric {
  const metrics = useDayAggregateMetrics(clientDate);
  // Both inputs are compared by identity, so a `metricTypes` array built on each render has the
  // record built each time.
  return useMemo(() => {
    const values: ValuesByMetric = {};
    for (const type of metricTypes.filter(isSupportedMetric)) {
      const value = getValueForAggregateMetric(metrics, type);
      // Compared with null so that a value of 0 stays.
      if (value !== null) values[type] = value;
    }
    return values;
  }, [metrics, metricTypes]);
}
