import {
  doesMetricSupportTrends,
  getMetricChartType,
  getMetricMinMaxYValues,
} from '@/components/trends/metricCatalogue';
import { getMetricValues } from '@/components/trends/metricValues';
import type { GlucoseDisplayRange } from '@/data/glucose/glucoseDisplayRange';
import type { TrendMetric } from '@/data/gql/enums';
import { parseDate } from '@/lib/dateHelper/formatDate';

import type { MetricTrendsItem } from '../_data/useMetricsData';

export interface ChartInput {
  timestamps: number[];
  values: number[];
  minY?: number;
  maxY?: number;
}

/** The least part of its level that a line shows, so that what hardly changes looks so. */
const LEAST_SPAN = 0.05;

function fit(values: number[]) {
  const known = values.filter(Boolean);
  if (!known.length) return undefined;
  const [low, high] = [Math.min(...known), Math.max(...known)];
  const margin = Math.max(0.1 * (high - low), (LEAST_SPAN * high - (high - low)) / 2);
  return { minY: low - margin, maxY: high + margin };
}

/** Of a metric that holds several numbers, the largest one. */
const heightOf = (metric: TrendMetric, value: number) =>
  getMetricChartType(metric) === 'multiple-bars'
    ? Math.max(...getMetricValues({ metric, value, context: 'GENERIC' }).map((part) => part.value))
    : value;

/** What a card draws of its period; nothing for a metric without trends. */
export function getChartInput(
  metric: TrendMetric,
  period: MetricTrendsItem['data'],
  glucose: GlucoseDisplayRange,
): ChartInput | null {
  if (!doesMetricSupportTrends(metric)) return null;
  const values = period.values.map(({ value }) => (value ? heightOf(metric, value) : 0));
  return {
    timestamps: period.values.map(({ startDate }) => parseDate(startDate).getTime()),
    values,
    ...(getMetricMinMaxYValues(metric, glucose) ?? fit(values)),
  };
}
