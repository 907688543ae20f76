import { getAggregationDaysForDuration, type TrendsDuration } from '@/data/trends/trendsDuration';
import {
  PERFORMANCE_MARK,
  PERFORMANCE_MEASUREMENT,
  performanceMark,
  performanceMeasure,
} from '@/lib/instrumentation/performanceHelper';
import { countOf } from '@/lib/plural';

import type { TrendChartDataPoint } from './chartPoints';

type Point = Pick<TrendChartDataPoint, 'timestamp' | 'value'>;

/** A change of a metric's level: it stayed around one mean before, and around another since. */
export interface Trend<P extends Point = TrendChartDataPoint> {
  /** The first point of the later part. */
  breakpointIdx: number;
  firstChunk: P[];
  secondChunk: P[];
  stats: { mean1: number; mean2: number; std1: number; std2: number };
}

const LEAST_BEFORE = 2;
const LEAST_SINCE = 4;
const LEAST_VALUES = 2;

function describe(values: number[]) {
  const mean = values.reduce((sum, value) => sum + value, 0) / values.length;
  const variance = values.reduce((sum, value) => sum + (value - mean) ** 2, 0) / values.length;
  return { mean, std: Math.sqrt(variance) };
}

/**
 * Finds the point at which the two levels lie the farthest apart, more than their values usually stray from them.
 * A point without a value counts for neither.
 */
export function calculateTrend<P extends Point>(points: readonly P[]): Trend<P> | null {
  performanceMark(PERFORMANCE_MARK.CALCULATE_TREND);
  const known = points.map((point) => ({ ...point, value: Math.max(0, point.value) }));
  let widestGap = 0;
  let trend: Trend<P> | null = null;
  for (let index = LEAST_BEFORE; index <= known.length - LEAST_SINCE; index++) {
    const [firstChunk, secondChunk] = [known.slice(0, index), known.slice(index)];
    const [before, since] = [firstChunk, secondChunk].map((chunk) =>
      chunk.map(({ value }) => value).filter((value) => value > 0),
    ) as [number[], number[]];
    if (!before.length || !since.length) continue;
    const { mean: mean1, std: std1 } = describe(before);
    const { mean: mean2, std: std2 } = describe(since);
    const gap = Math.abs(mean2 - mean1) - std1 - std2;
    if (gap <= widestGap) continue;
    widestGap = gap;
    if (before.length >= LEAST_VALUES && since.length >= LEAST_VALUES)
      trend = { breakpointIdx: index, firstChunk, secondChunk, stats: { mean1, mean2, std1, std2 } };
  }
  performanceMeasure(PERFORMANCE_MEASUREMENT.CALCULATE_TREND, PERFORMANCE_MARK.CALCULATE_TREND, {
    dataLength: points.length,
  });
  return trend;
}

const DAYS_PER_WEEK = 7;

/** For how long the metric has kept to its new level: "5 days avg". */
export function getTrendAvgForDuration(
  { secondChunk }: { secondChunk: readonly unknown[] },
  duration: TrendsDuration,
): string {
  const days = getAggregationDaysForDuration(duration) * secondChunk.length;
  const isShort = duration === '7d' || duration === '14d';
  return `${isShort ? countOf(days, 'day') : countOf(Math.floor(days / DAYS_PER_WEEK), 'week')} avg`;
}
