/*
 * Shows the average of the points in view and hands a description of them to ChartWords. The range
 * comes from a context that the scrolling list writes to, so this block follows a scroll without
 * new props. Points are found first, then both the average and the description are derived from
 * them.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { ChartWords } from '@/components/charts/ChartWords';
import { describePoints } from '@/components/charts/describePoints';
import { writeMetricValue } from '@/components/trends/metricValues';
import type { TrendMetric } from '@/data/gql/enums';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { XLTitle } from '@/design-system/typography/XLTitle';

import type { TrendChartDataPoint, TrendChartTimePeriod } from './chartPoints';
import { findVisiblePoints, getStatsForVisiblePoints } from './getStatsForVisiblePoints';
import { MetricValueText } from './MetricValueText';
import { useVisibleTimeRange } from './VisibleTimeRangeContext';

interface VisibleStatsProps {
  chartData: readonly TrendChartTimePeriod[];
  metric: TrendMetric;
  unit: string | null;
  selectedDataPoint?: TrendChartDataPoint;
}

/** The average of the points in view. It makes room for what is told of a selected one. */
export function TrendDetailsChartVisibleDataPointsStats({
  chartData,
  metric,
  selectedDataPoint,
  unit,
}: VisibleStatsProps) {
  const styles = createStyles(useTheme());
  const range = useVisibleTimeRange();
  // Recomputed as the range moves. The two memos below depend on this array, so a selection alone
  // does not recalculate them.
  const points = useMemo(() => findVisiblePoints({ chartData, range }), [chartData, range]);
  const values = useMemo(() => getStatsForVisiblePoints({ metric, points, unit }), [metric, points, unit]);
  const description = useMemo(
    () =>
      describePoints(
        points.map(({ displayableDate, maxMetricValue, value }) => ({
          value: maxMetricValue,
          // Passed as a function, so the text is written only when it is called for.
          text: () => `${writeMetricValue({ metric, value, unit })} on ${displayableDate}`,
        })),
      ),
    [metric, points, unit],
  );
  // Both ends of the range count as in view. Once the selected point is scrolled out of it, the
  // average appears again.
  const isCovered =
    range &&
    selectedDataPoint &&
    range[0] <= selectedDataPoint.timestamp &&
    selectedDataPoint.timestamp <= range[1];
  return (
    <View pointerEvents="none" style={[styles.block, isCovered && styles.covered]}>
      <Callout color="tertiary" maxFontSizeMultiplier={1}>
        Average
      </Callout>
      <MetricValueText Number={XLTitle} values={values} />
      <ChartWords description={description} />
    </View>
  );
}

/**
 * Covering sets the opacity to 0 and leaves the block mounted, so its contents and layout stay as
 * they are.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  block: { left: spacing.l, position: 'absolute', right: spacing.l, top: spacing.s },
  covered: { opacity: 0 },
}));
