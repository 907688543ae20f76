/*
 * Writes times under a chart, or the selected time alone. `getTimeTicks` chooses the times and
 * `formatAxisTime` words them, then `HorizontalAxis` draws the line, strokes and labels. While a
 * time is selected, the ticks go on without text and one extra label is passed as a child, which
 * shares the shift by `xOffset`.
 */
import { memo } from 'react';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { palette } from '@/design-system/theme/palette';
import { useTheme } from '@/design-system/theme/useTheme';
import { formatDate, SHORT_TIME_FORMAT } from '@/lib/dateHelper/formatDate';

import { TIME_AXIS_FONT_SIZE } from './axisFontSize';
import type { ChartTimeScale } from './chartScales';
import { type AxisTimeFormat, formatAxisTime } from './formatAxisTime';
import { getTimeTicks } from './getTimeTicks';
import { HorizontalAxis, type HorizontalAxisProps } from './HorizontalAxis';
import { HorizontalAxisLabel } from './HorizontalAxisLabel';
import { axisLabelWidth } from './placeAxisLabels';
import { useAxisColor } from './useAxisColor';

interface ChartTimeAxisProps extends HorizontalAxisProps {
  timeScale: ChartTimeScale;
  formatType?: AxisTimeFormat;
  /** The selected time, in milliseconds. It is written in place of the others. */
  activeTime?: number | null;
  /**
   * Drops the long line but keeps the strokes at the ticks, unlike `hideTimeLine`.
   */
  hideHorizontalLine?: boolean;
  hideLabelsNearEdges?: boolean;
  /** Shifts the axis, by half a band under bars. */
  xOffset?: number;
}

/** The times under a chart. Its style gives it the height `X_AXIS_HEIGHT`. */
export const ChartTimeAxis = memo(function ChartTimeAxis({
  timeScale,
  formatType = 'all',
  numberOfTicks = 5,
  activeTime,
  fontSize = TIME_AXIS_FONT_SIZE,
  fontWeight,
  textColor,
  ...axis
}: ChartTimeAxisProps) {
  const { colors, dark } = useTheme();
  // Called even when `textColor` is given, because hooks have to run on every render.
  const ownColor = useAxisColor();
  const color = textColor ?? ownColor;
  const [start = 0, end = 0] = timeScale.range();
  // Compared with undefined and null, since 0 is a valid time in milliseconds.
  const hasActiveTime = activeTime !== undefined && activeTime !== null;
  const activeText = hasActiveTime ? formatDate(activeTime, SHORT_TIME_FORMAT) : '';
  // Half the width of the selected time, which keeps its label whole at both ends. With a margin
  // of 18 and a range that ends at 300, a time at 295 is written at 282 and one at 5 at 18.
  const activeMargin = axisLabelWidth(activeText, fontSize) / 2;
  // The positions stay in place during a selection so that the strokes do not vanish with the
  // texts.
  const ticks = getTimeTicks(timeScale, numberOfTicks).map((time) => ({
    x: timeScale(time),
    text: hasActiveTime ? null : formatAxisTime(time, formatType),
  }));
  return (
    <HorizontalAxis
      {...axis}
      color={color}
      fontSize={fontSize}
      fontWeight={fontWeight}
      lineColor={dark ? palette.gray[0] + HexOpacity.percent20 : colors.text.secondary + HexOpacity.percent12}
      range={[start, end]}
      ticks={ticks}>
      {hasActiveTime && (
        <HorizontalAxisLabel
          color={color}
          fontSize={fontSize}
          fontWeight={fontWeight}
          text={activeText}
          top={0}
          x={Math.max(Math.min(timeScale(activeTime), end - activeMargin), activeMargin)}
        />
      )}
    </HorizontalAxis>
  );
});
