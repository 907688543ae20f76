/*
 * Derives the vertical scale that the chart's pages share, so that a value has the same height on
 * whichever page it is drawn. The range comes from the known points, the target lines and the
 * metric's own aim, with the metric's default range as a fallback when there are none of these.
 */
import { useMemo } from 'react';

import { useChartLinearScale } from '@/components/charts/chartScales';
import {
  getMetricAimForLessThan,
  getMetricChartType,
  getMetricMinMaxYValues,
} from '@/components/trends/metricCatalogue';
import { useMinMaxGlucoseDisplayRange } from '@/data/glucose/useMinMaxGlucoseDisplayRange';
import type { TrendMetric } from '@/data/gql/enums';
import type { TargetLine } from '@/data/habit-targets/useTrendLinesForMetric';

import { TREND_DETAILS_CHART_CONTENT_HEIGHT, type TrendChartTimePeriod } from './chartPoints';

const MARGIN = 0.2;
/** For the lower half of a chosen dot. */
const ROOM_FOR_DOTS = 10;

/** One scale for all pages, with room for the member's targets. Bars stand on 0. */
export function useValuesScale(
  metric: TrendMetric,
  pages: readonly TrendChartTimePeriod[],
  trendLines: readonly TargetLine[],
) {
  const isLine = getMetricChartType(metric) === 'line';
  const glucoseRange = useMinMaxGlucoseDisplayRange();
  // Points without data are left out, since their value is only a placeholder. The others count by
  // their largest number, which is what decides the height of a metric with several bars.
  const { max, min } = useMemo(() => {
    const values = [
      ...pages.flatMap(({ data }) => data.flatMap((point) => (point.hideValue ? [] : point.maxMetricValue))),
      ...trendLines.map(({ value }) => value),
      getMetricAimForLessThan(metric) ?? [],
    ].flat();
    const range = getMetricMinMaxYValues(metric, glucoseRange);
    const [low, high] = values.length
      ? [Math.min(...values), Math.max(0, ...values)]
      : [range?.minY ?? 0, range?.maxY ?? 0];
    // For a line with values from 100 to 200 the scale runs from 80 to 240; for bars with the same
    // values it runs from 0 to 240. A line's lower end is never below 0.
    return {
      min: isLine ? Math.max(0, low * (1 - MARGIN)) : 0,
      max: high * (1 + MARGIN),
    };
  }, [glucoseRange, isLine, metric, pages, trendLines]);
  return useChartLinearScale({
    min,
    max,
    contentHeight: TREND_DETAILS_CHART_CONTENT_HEIGHT,
    contentInsetBottom: isLine ? ROOM_FOR_DOTS : 0,
  });
}
