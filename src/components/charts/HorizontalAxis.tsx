/*
 * Draws the line, the strokes and the labels for ticks that a caller has already placed and
 * worded. Ticks too close to an edge are dropped first, then `placeAxisLabels` decides which texts
 * appear and where. Everything sits in one group that `xOffset` moves, including the children.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { G, Line } from 'react-native-svg';

import { ChartCanvas } from './ChartCanvas';
import { HorizontalAxisLabel } from './HorizontalAxisLabel';
import { type AxisTick, placeAxisLabels } from './placeAxisLabels';

/**
 * Also the top of the labels, so that they start where the strokes end.
 */
const TICK_HEIGHT = 6;
const LEAST_ROOM_AT_EDGES = 24;

export interface HorizontalAxisProps {
  style?: StyleProp<ViewStyle>;
  /** How many round values to ask for; their number can differ a little. */
  numberOfTicks?: number;
  /**
   * Room beside the scale's range that labels may use as well.
   */
  contentInsetLeft: number;
  contentInsetRight: number;
  /** Neither the line above the labels nor a stroke at each. */
  hideTimeLine?: boolean;
  fontSize?: number;
  fontWeight?: string;
  textColor?: string;
}

interface AxisDrawingProps extends Omit<HorizontalAxisProps, 'numberOfTicks' | 'textColor'> {
  ticks: AxisTick[];
  /**
   * Its end alone is used here; positions are taken to count from 0.
   */
  range: readonly number[];
  lineColor: string;
  color: string;
  hideHorizontalLine?: boolean;
  hideLabelsNearEdges?: boolean;
  xOffset?: number;
  children?: ReactNode;
}

/** The drawing that the axes under a chart have in common. */
export function HorizontalAxis({
  children,
  color,
  contentInsetLeft,
  contentInsetRight,
  fontSize = 12,
  fontWeight,
  hideHorizontalLine = false,
  hideLabelsNearEdges = true,
  hideTimeLine = false,
  lineColor,
  range: [, end = 0],
  style,
  ticks,
  xOffset = 0,
}: AxisDrawingProps) {
  // The insets count towards the room. With insets of 10 and a range that ends at 300, ticks from
  // 14 to 286 stay.
  const hasRoom = ({ x }: AxisTick) =>
    x >= LEAST_ROOM_AT_EDGES - contentInsetLeft && end - x >= LEAST_ROOM_AT_EDGES - contentInsetRight;
  // Filtered before drawing, so a tick near the edge loses its stroke as well as its label.
  const shown = hideLabelsNearEdges ? ticks.filter(hasRoom) : ticks;
  // Given in the group's own coordinates: the group moves right by `xOffset`, so the canvas edge
  // lies at `-xOffset` within it.
  const edges = { left: -xOffset, right: end + contentInsetRight + xOffset };
  return (
    <View style={style}>
      <ChartCanvas>
        <G transform={`translate(${xOffset} 0)`}>
          {!hideTimeLine && !hideHorizontalLine && (
            <Line stroke={lineColor} x1={0} x2={end + contentInsetRight} y1={0} y2={0} />
          )}
          {!hideTimeLine &&
            shown.map(({ x }) => <Line key={x} stroke={lineColor} x1={x} x2={x} y1={0} y2={TICK_HEIGHT} />)}
          {placeAxisLabels(shown, { ...edges, fontSize }).map((label) => (
            <HorizontalAxisLabel
              {...label}
              color={color}
              fontSize={fontSize}
              fontWeight={fontWeight}
              key={label.x}
              top={TICK_HEIGHT}
            />
          ))}
          {children}
        </G>
      </ChartCanvas>
    </View>
  );
}
