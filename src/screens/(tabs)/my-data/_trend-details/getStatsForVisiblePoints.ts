import { getMetricChartType } from '@/components/trends/metricCatalogue';
import { getMetricValues, type MetricValue } from '@/components/trends/metricValues';
import type { TrendMetric } from '@/data/gql/enums';
import { formatNumber } from '@/lib/formatNumber';

import type { TrendChartDataPoint, TrendChartTimePeriod } from './chartPoints';
import type { VisibleTimeRange } from './VisibleTimeRangeContext';

/** The average, in which each point counts by its hours with data. */
function weigh(points: readonly TrendChartDataPoint[], valueOf: (point: TrendChartDataPoint) => number) {
  const hours = points.reduce((sum, { hoursOfData }) => sum + hoursOfData, 0);
  // Where no hours are known, all points count the same.
  const weightOf = (point: TrendChartDataPoint) => (hours ? point.hoursOfData : 1);
  return points.reduce((sum, point) => sum + weightOf(point) * valueOf(point), 0) / (hours || points.length);
}

interface VisiblePoints {
  chartData: readonly TrendChartTimePeriod[];
  range?: VisibleTimeRange;
}

/** The points in view of which something is known, the oldest first. */
export function findVisiblePoints({ chartData, range }: VisiblePoints): TrendChartDataPoint[] {
  if (!range) return [];
  const [oldest, newest] = range;
  return chartData
    .toReversed()
    .flatMap(({ data }) => data)
    .filter(({ hideValue, timestamp }) => !hideValue && oldest <= timestamp && timestamp <= newest);
}

interface Stats {
  points: readonly TrendChartDataPoint[];
  metric: TrendMetric;
  unit: string | null;
}

/** The average of the points in view, as it is read. It is empty when there are none. */
export function getStatsForVisiblePoints({ metric, points, unit }: Stats): MetricValue[] {
  const [first] = points;
  if (!first) return [];
  const partsOf = (value: number) =>
    getMetricValues({ metric, value, unit: unit || 'avg', context: 'GENERIC' });
  if (getMetricChartType(metric) !== 'multiple-bars') return partsOf(weigh(points, ({ value }) => value));
  return partsOf(first.value).map((part, index) => {
    const value = Math.round(weigh(points, (point) => partsOf(point.value)[index]?.value ?? 0));
    return { ...part, value, displayValue: formatNumber(value) };
  });
}
