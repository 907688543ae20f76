/*
 * Draws a vertical line at the middle of the container with a date and a time centred above it.
 * Its place depends on the container's width and not on the time, so a new time changes the words
 * while the line stays put. Without a time nothing is drawn.
 */
import { memo } from 'react';
import { G, Line } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';
import { testProperties } from '@/lib/testProperties';

interface ChartFixedIndicatorProps {
  time: Date | null;
  containerWidth: number;
  height: number;
  lineStrokeWidth?: number;
}

/**
 * The labels have their baselines at 11 and 33, so the line starts just below them.
 */
const LINE_TOP = 40;

/** The line in the middle under which a chart scrolls, with the day and time that it points at. */
export const ChartFixedIndicator = memo(function ChartFixedIndicator({
  time,
  containerWidth,
  height,
  lineStrokeWidth = 2,
}: ChartFixedIndicatorProps) {
  const { colors } = useTheme();
  if (!time) return null;
  const middle = containerWidth / 2;
  // Shared by both labels, so that they stay centred on the line: a width of 300 puts all three at
  // 150.
  const label = { fontWeight: '600', textAnchor: 'middle', x: middle } as const;
  return (
    <G {...testProperties('fixed-indicator-group')}>
      <Line
        stroke={colors.text.interactive}
        strokeWidth={lineStrokeWidth}
        x1={middle}
        x2={middle}
        y1={LINE_TOP}
        y2={height}
      />
      <TideraSvgText {...label} fill={colors.text.tertiary} fontSize={16} y={11}>
        {formatDate(time, 'dd-MMM')}
      </TideraSvgText>
      <TideraSvgText {...label} fill={colors.text.interactive} fontSize={20} y={33}>
        {formatDate(time, DEVICE_TIME_FORMAT)}
      </TideraSvgText>
    </G>
  );
});
