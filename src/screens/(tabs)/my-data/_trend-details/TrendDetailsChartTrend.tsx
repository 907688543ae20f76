/*
 * Draws a trend as two horizontal bars, one for each chunk of points, at the height of that
 * chunk's mean and with the mean written above. Both come from the same helper, level, and differ
 * in colour and in the side their text is aligned to.
 */
import { memo } from 'react';
import { Rect } from 'react-native-svg';

import { ChartCanvas } from '@/components/charts/ChartCanvas';
import type { ChartBandScale, ChartValueScale } from '@/components/charts/chartScales';
import { writeMetricValue } from '@/components/trends/metricValues';
import { DevicePlatform } from '@/constants/DevicePlatform';
import type { TrendMetric } from '@/data/gql/enums';
import { palette } from '@/design-system/theme/palette';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';

import type { Trend } from './calculateTrend';
import type { TrendChartDataPoint } from './chartPoints';

interface TrendDetailsChartTrendProps {
  trend: Trend;
  valuesScale: ChartValueScale;
  bandScale: ChartBandScale;
  metric: TrendMetric;
  unit: string | null;
}

/**
 * The bar's top edge, not its middle, lies at the mean.
 */
const BAR = { height: 2, rx: 1 };
const ABOVE_BAR = 8;
const FONT_SIZE = DevicePlatform.shouldHandleEnlargedText ? 16 : 12;

/** The two levels of a metric, before and since it changed. */
export const TrendDetailsChartTrend = memo(function TrendDetailsChartTrend({
  bandScale,
  metric,
  trend: { firstChunk, secondChunk, stats },
  unit,
  valuesScale,
}: TrendDetailsChartTrendProps) {
  const { colors, dark } = useTheme();
  // The first text begins at the left end of its bar and the second ends at the right end of its
  // own, which keeps the two apart where the bars meet.
  const level = (
    chunk: readonly TrendChartDataPoint[],
    mean: number,
    color: string,
    anchor: 'start' | 'end',
  ) => {
    const start = bandScale(chunk[0]?.timestamp ?? 0) ?? 0;
    // A band's position is its left edge, so the bandwidth is added to take in the last day. With
    // the first band at 0, the last at 60 and a bandwidth of 10, the bar is 70 wide. A timestamp
    // without a band counts as position 0.
    const end = (bandScale(chunk.at(-1)?.timestamp ?? 0) ?? 0) + bandScale.bandwidth();
    const y = valuesScale(mean);
    const text = writeMetricValue({ metric, value: mean, unit: unit || 'avg' });
    return (
      <>
        <Rect {...BAR} fill={color} width={end - start} x={start} y={y} />
        <TideraSvgText
          fill={color}
          fontSize={FONT_SIZE}
          fontWeight="600"
          textAnchor={anchor}
          x={anchor === 'start' ? start + 3 : end}
          y={y - ABOVE_BAR}>
          {text}
        </TideraSvgText>
      </>
    );
  };
  return (
    <ChartCanvas>
      {level(firstChunk, stats.mean1, colors.text.secondary, 'start')}
      {level(secondChunk, stats.mean2, dark ? palette.blue[100] : colors.text.accent, 'end')}
    </ChartCanvas>
  );
});
