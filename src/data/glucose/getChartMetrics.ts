import type { IgnoredGlucoseRange } from '@/data/ignoredGlucose/IgnoredGlucoseRange';
import type { UiZone } from '@/data/zones/UiZone';

import type { ChartGlucosePoint } from './ChartGlucosePoint';
import { formatGlucoseMetricsV2 } from './formatGlucoseMetricsV2';
import { interpolateGlucoseTimeseriesV2 } from './interpolateGlucoseTimeseriesV2';
import type { UiGlucose } from './UiGlucose';

/** The series of a range, minute by minute. */
export const getChartMetrics = (
  range: readonly [start: number, end: number],
  readings: readonly UiGlucose[],
  zones: readonly UiZone[],
  ignoredGlucose: readonly IgnoredGlucoseRange[],
): ChartGlucosePoint[] =>
  interpolateGlucoseTimeseriesV2(formatGlucoseMetricsV2(readings, zones), range, {
    maxLimit: range[1],
    ignoredGlucose,
  });
