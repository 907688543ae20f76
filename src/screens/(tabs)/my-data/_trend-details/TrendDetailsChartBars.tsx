/*
 * Draws the bars of one page of the chart as SVG rectangles. A point can have several values,
 * which stand side by side within its band. Colour has two modes: while a trend shows, it
 * separates the time before the trend from the time since; otherwise it tells whether the target
 * of that moment was reached.
 */
import { memo } from 'react';
import { Rect } from 'react-native-svg';

import type { ChartBandScale, ChartValueScale } from '@/components/charts/chartScales';
import { type ChartValue, getChartValues } from '@/components/trends/metricCatalogue';
import type { TrendMetric } from '@/data/gql/enums';
import type { TargetLine } from '@/data/habit-targets/useTrendLinesForMetric';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { palette } from '@/design-system/theme/palette';
import { useTheme } from '@/design-system/theme/useTheme';

import type { TrendChartTimePeriod } from './chartPoints';

interface TrendDetailsChartBarsProps {
  metric: TrendMetric;
  timePeriod: TrendChartTimePeriod;
  bandScale: ChartBandScale;
  y: ChartValueScale;
  trendLines: readonly TargetLine[];
  /** While the trend shows, the moment at which it began. */
  trendBreakPointDate: number | null;
}

const RADIUS = 3;
const HAIRLINE = 0.5;

/** A bar for each point, in the metric's full colour where the member's target was reached. */
export const TrendDetailsChartBars = memo(function TrendDetailsChartBars({
  bandScale,
  metric,
  timePeriod,
  trendBreakPointDate,
  trendLines,
  y,
}: TrendDetailsChartBarsProps) {
  const theme = useTheme();
  // The range's second end is the lower edge, from which the bars rise.
  const [, baseline = 0] = y.range();
  const colorOf = ({ color, value }: ChartValue, timestamp: number) => {
    if (trendBreakPointDate !== null)
      return timestamp < trendBreakPointDate
        ? theme.colors.background.tertiary
        : palette.blue[100] + HexOpacity.percent20;
    // The end is exclusive, so where one target follows another only the new one counts at the
    // moment of change. A value equal to its target keeps the full colour, as does a point without
    // a target.
    const target = trendLines.find(({ end, start }) => start <= timestamp && timestamp < end);
    return target && value < target.value ? color + HexOpacity.percent30 : color;
  };
  return timePeriod.data.flatMap(({ timestamp, value }) => {
    // Values below zero are drawn as zero, since a bar cannot have a negative height.
    const bars = getChartValues({ metric, value: Math.max(0, value), theme });
    const width = bandScale.bandwidth() / bars.length;
    // Each bar reaches one radius past both ends: with the baseline at 200 and a value at 50, it
    // runs from 47 to 203. Thus even a zero has a height of 6. Two bars in a band of 20 start 10
    // apart and are 9.5 wide, which leaves a hairline between them.
    return bars.map((bar, index) => (
      <Rect
        fill={colorOf(bar, timestamp)}
        height={baseline - y(bar.value) + 2 * RADIUS}
        key={`${timestamp}-${index}`}
        rx={RADIUS}
        width={Math.max(0, bars.length > 1 ? width - HAIRLINE : width)}
        x={(bandScale(timestamp) ?? 0) + index * width}
        y={y(bar.value) - RADIUS}
      />
    ));
  });
});
