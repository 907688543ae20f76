/*
 * Draws a box with a time and a message at the top of a chart, and a vertical line from below it
 * to the data point nearest a given timestamp. The outer group is moved to the point's x, so the
 * line stands at 0 within it, while the box alone is shifted sideways. The message's measured
 * width is kept in state, so the box takes its final size on a render after the first measurement.
 */
import { memo, useState } from 'react';
import { G, Line, Rect } from 'react-native-svg';

import { APP_FONT_FAMILY } from '@/constants/app';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';
import { formatDate, SHORT_TIME_FORMAT } from '@/lib/dateHelper/formatDate';
import { testProperties } from '@/lib/testProperties';
import { MeasuredSvgText } from '@/platform/MeasuredSvgText';

import { ChartTopInset } from './chartLayout';
import type { ChartTimeScale, ChartValueScale } from './chartScales';
import { indexOfNearest } from './indexOfNearest';
import { keepInside } from './keepInside';

interface ChartCalloutProps {
  x: ChartTimeScale;
  y: ChartValueScale;
  contentWidth: number;
  data: readonly { time: Date; value: number }[];
  calloutInfo: { timestamp: number; message: string };
  /** A hidden callout is measured all the same, so that it shows at its final width. */
  show: boolean;
}

const PADDING = 12;
const HEIGHT = ChartTopInset.TOOLTIP_METRIC_AND_TIME_NORMAL - 15;

/** A labelled box above the data with a line down to one point. */
export const ChartCallout = memo(function ChartCallout({
  x,
  y,
  contentWidth,
  data,
  calloutInfo: { message, timestamp },
  show,
}: ChartCalloutProps) {
  const { colors } = useTheme();
  const [textWidth, setTextWidth] = useState(0);
  // The fallback is -1 because 0 is a valid index. Nothing lies at -1, so without a nearest point
  // the callout draws nothing.
  const point = data[indexOfNearest(data, timestamp) ?? -1];
  if (!point) return null;
  const pointX = x(point.time);
  // Before the message is measured this is 24, the padding alone. A message 76 wide makes it 100.
  const width = textWidth + 2 * PADDING;
  // Relative to the point, not to the chart. With no correction from keepInside, a box 100 wide
  // starts at -50 and is centred over the line.
  const left = -width / 2 + keepInside(pointX, width, contentWidth);
  return (
    <G {...testProperties('callout')} opacity={show ? 1 : 0} transform={`translate(${pointX} 0)`}>
      <G transform={`translate(${left} 0)`}>
        <Rect fill={colors.divider} height={HEIGHT} rx={8} width={width} x={0} y={0} />
        <TideraSvgText fill={colors.text.secondary} fontSize={11} fontWeight="500" x={PADDING} y={16}>
          {formatDate(point.time, SHORT_TIME_FORMAT)}
        </TideraSvgText>
        <MeasuredSvgText
          fill={colors.text.secondary}
          fontFamily={APP_FONT_FAMILY}
          fontSize={12}
          fontWeight="600"
          onWidth={setTextWidth}
          textAnchor="middle"
          x={width / 2}
          y={33}>
          {message}
        </MeasuredSvgText>
      </G>
      <Line
        {...testProperties('callout-vertical-line')}
        stroke={colors.divider}
        strokeWidth={2}
        x1={0}
        x2={0}
        y1={HEIGHT + 8}
        y2={y(point.value) - 1.5}
      />
    </G>
  );
});
