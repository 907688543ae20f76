import { useMemo } from 'react';

import { getMetricsMaxDomain, getMetricsMinDomain } from '@/components/charts/chartDomains';
import { formatMetricsForComparison } from '@/data/glucose/formatMetricsForComparison';
import type { CompareZonesQueryQuery } from '@/data/gql/graphql';

export type ComparisonView = 'relative' | 'absolute';

/** A value and the whole minutes since the first of its series. */
export interface ComparisonPoint {
  time: number;
  value: number;
}

const MARGIN = 10;

export function prepareZonesData(view: ComparisonView, result?: CompareZonesQueryQuery) {
  const series = result?.compareZones?.[view === 'relative' ? 'relativeValues' : 'values'] ?? [];
  const formattedMetrics: ComparisonPoint[][] = series.map((points) =>
    formatMetricsForComparison(
      points.map(({ time, value }) => ({ time: new Date(time), value })),
      true,
    ),
  );
  const all = formattedMetrics.flat();
  return {
    formattedMetrics,
    startY: getMetricsMinDomain(all) - MARGIN,
    endY: getMetricsMaxDomain(all, false) + MARGIN,
  };
}

/** Lays the responses over one another, so that each starts at minute 0. */
export const usePrepareZonesDataForComparison = (view: ComparisonView, result?: CompareZonesQueryQuery) =>
  useMemo(() => prepareZonesData(view, result), [view, result]);
