/*
 * Shows the selected value in a pill at the top of a chart, with an optional time above it, a "+"
 * beside the value, and a line with a dot down at the data. `ChartSelectionTooltip` lets a
 * selection through when it is complete, and `Tooltip` does the layout. Two positions matter
 * there: the line and dot stay at the exact anchor of the time, while the pill may be shifted
 * sideways to stay inside the chart.
 */
import { memo } from 'react';
import { Circle, G, Line, Rect } from 'react-native-svg';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';
import { testProperties } from '@/lib/testProperties';

import { TOOLTIP_METRIC_CONTAINER_TOP_MARGIN } from './chartLayout';
import type { ChartBandScale, ChartValueScale, ChartXScale } from './chartScales';
import { keepInside } from './keepInside';
import { TooltipAddLogButton } from './TooltipAddLogButton';
import { getTooltipSizes, type TooltipSizes } from './tooltipSizes';

interface TooltipLooks {
  /** The size of the chart's content. */
  width: number;
  /**
   * The callout line ends here.
   */
  height: number;
  x: ChartXScale | ChartBandScale;
  y: ChartValueScale;
  /**
   * Without the time, the pill moves up to the top edge.
   */
  showTime?: boolean;
  /** The moment for which the "+" logs something. */
  timestamp?: number;
  /** A pill that keeps its width while the value changes. */
  staticContainerWidth?: number;
  /** Dims the "+" while the member drags over the data. */
  panGesturingBelowInset?: boolean;
  /**
   * Has an effect only while `calloutLineIsVisible` is set too.
   */
  showCalloutLineIntersectionDot?: boolean;
  calloutLineIsVisible?: boolean;
  timeFormat?: string;
  addLogFromTooltip?: boolean;
  lineStrokeWidth?: number;
  /**
   * A diameter. At 6 the dot has a radius of 3, and the disc behind it one of 5.
   */
  intersectionDotSize?: number;
  largerSize?: boolean;
}

interface ChartSelectionTooltipProps extends TooltipLooks {
  value: number | null | undefined;
  time: Date | null | undefined;
  displayValue: string | null | undefined;
}

/**
 * The same three fields as the props, with null and undefined ruled out.
 */
interface Selected {
  value: number;
  time: Date;
  displayValue: string;
}

const SHADOW_WIDTH = 2;
const LINE_GAP = 2;
/**
 * Estimates the width of the time from its length, as the text is not measured.
 */
const CHARACTER_PER_FONT_SIZE = 0.55;

/**
 * Widths are estimated from the number of characters. With a character width of 10, padding of 8,
 * a button of 20 and a gap of 4, "142" needs 30 + 16 = 46, or 70 with the button.
 */
function getPillWidth(text: string, sizes: TooltipSizes, hasButton: boolean): number {
  const { buttonDiameter, buttonGap, characterWidth, pillPadding } = sizes;
  // One character takes the room of two, so the pill keeps its width between 9 and 10. Empty text
  // still gets 12.
  const textWidth = text ? characterWidth * Math.max(text.length, 2) : 12;
  return textWidth + 2 * pillPadding + (hasButton ? buttonDiameter + buttonGap : 0);
}

/**
 * A band scale gives the left edge of a bar, so half a band is added to reach its middle. A time
 * without a band counts as 0 and anchors half a band from the left. Other scales give the point
 * directly.
 */
const getAnchorX = (x: ChartXScale | ChartBandScale, time: Date): number =>
  'bandwidth' in x ? (x(time.getTime()) ?? 0) + x.bandwidth() / 2 : x(time);

/** The value at the selected time, above the data, with a line down to it. */
export const ChartSelectionTooltip = memo(function ChartSelectionTooltip({
  displayValue,
  time,
  value,
  ...looks
}: ChartSelectionTooltipProps) {
  // The type checks let a value of 0 and an empty text through, which a test for truthiness would
  // drop.
  const isSelected = typeof value === 'number' && time && typeof displayValue === 'string';
  return isSelected ? <Tooltip {...looks} selected={{ displayValue, time, value }} /> : null;
});

function Tooltip({
  addLogFromTooltip = false,
  calloutLineIsVisible = false,
  height,
  intersectionDotSize = 6,
  largerSize = false,
  lineStrokeWidth = 1,
  panGesturingBelowInset = false,
  selected: { displayValue, time, value },
  showCalloutLineIntersectionDot = true,
  showTime = true,
  staticContainerWidth,
  timeFormat = DEVICE_TIME_FORMAT,
  timestamp,
  width,
  x,
  y,
}: TooltipLooks & { selected: Selected }) {
  const { colors, dark } = useTheme();
  const sizes = getTooltipSizes(largerSize);
  const { buttonDiameter, buttonGap, pillHeight, timeFontSize, valueFontSize, valueOffset } = sizes;
  const pillWidth = staticContainerWidth ?? getPillWidth(displayValue, sizes, addLogFromTooltip);
  // The row for the time is reserved above the pill only when it is shown.
  const pillTop = showTime ? sizes.timeHeight + TOOLTIP_METRIC_CONTAINER_TOP_MARGIN : 0;
  const anchorX = getAnchorX(x, time);
  // `keepInside` returns a shift, not a position. For a pill of 40 anchored at 295 in a width of
  // 300 it is -15, so the middle lands at 280 and the right edge at 300.
  const pillX = anchorX + keepInside(anchorX, pillWidth, width);
  // Eight characters at font size 12 count as 8 × 12 × 0.55 = 52.8 wide. The shift found from this
  // is used as `x` within the group that already stands at `pillX`.
  const timeText = formatDate(time, timeFormat);
  // The time can be wider than its pill, and must not leave the chart either.
  const timeX = keepInside(pillX, timeText.length * timeFontSize * CHARACTER_PER_FONT_SIZE, width);
  const valueColor = dark ? colors.text.primary : colors.text.interactive;
  // The inner group has its origin at the middle of the pill, hence the pill's `x` of minus half
  // its width. The "+" ends one `buttonGap` before the right edge: in a pill of 70 with a button
  // of 20 and a gap of 4, its middle is at 21. The dot comes last so that it covers the line.
  return (
    <G {...testProperties('selected-value-tooltip')}>
      {calloutLineIsVisible && (
        <Line
          {...testProperties('tooltip-vertical-line')}
          stroke={colors.overlay}
          strokeWidth={lineStrokeWidth}
          x1={anchorX}
          x2={anchorX}
          y1={pillTop + pillHeight + LINE_GAP}
          y2={height}
        />
      )}
      <G transform={`translate(${pillX} 0)`}>
        {showTime && (
          <TideraSvgText
            fill={dark ? colors.text.tertiary : colors.text.tertiary + HexOpacity.percent75}
            fontSize={timeFontSize}
            fontWeight="400"
            textAnchor="middle"
            x={timeX}
            y={timeFontSize}>
            {timeText}
          </TideraSvgText>
        )}
        <Rect
          {...testProperties('tooltip-pill')}
          fill={dark ? colors.overlay : colors.background.secondary}
          height={pillHeight}
          rx={pillHeight / 2}
          stroke={dark ? 'transparent' : colors.glassDivider}
          strokeWidth={1}
          width={pillWidth}
          x={-pillWidth / 2}
          y={pillTop}
        />
        <TideraSvgText
          fill={valueColor}
          fontSize={valueFontSize}
          fontWeight="600"
          textAnchor="middle"
          x={addLogFromTooltip ? -(buttonDiameter + 2 * buttonGap - 5) / 2 : 0}
          y={showTime ? pillTop + valueOffset + timeFontSize : valueFontSize + 2}>
          {displayValue}
        </TideraSvgText>
        {addLogFromTooltip && timestamp !== undefined && (
          <TooltipAddLogButton
            diameter={buttonDiameter}
            isDimmed={panGesturingBelowInset}
            timestamp={timestamp}
            x={(pillWidth - buttonDiameter - 2 * buttonGap) / 2}
            y={pillTop + valueOffset + buttonDiameter / 2}
          />
        )}
      </G>
      {showCalloutLineIntersectionDot && calloutLineIsVisible && (
        <G {...testProperties('tooltip-line-intersection-value')}>
          <Circle
            {...testProperties('intersection-dot-shadow')}
            cx={anchorX}
            cy={y(value)}
            fill={colors.background.primary}
            r={intersectionDotSize / 2 + SHADOW_WIDTH}
          />
          <Circle
            {...testProperties('intersection-dot')}
            cx={anchorX}
            cy={y(value)}
            fill={valueColor}
            r={intersectionDotSize / 2}
          />
        </G>
      )}
    </G>
  );
}
