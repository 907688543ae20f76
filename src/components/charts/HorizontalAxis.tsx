import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { G, Line } from 'react-native-svg';

import { ChartCanvas } from './ChartCanvas';
import { HorizontalAxisLabel } from './HorizontalAxisLabel';

const TICK_HEIGHT = 6;
const LEAST_ROOM_AT_EDGES = 24;

export interface HorizontalAxisProps {
  style?: StyleProp<ViewStyle>;
  /** How many round values to ask for; their number can differ a little. */
  numberOfTicks?: number;
  contentInsetLeft: number;
  contentInsetRight: number;
  /** Neither the line above the labels nor a stroke at each. */
  hideTimeLine?: boolean;
  fontSize?: number;
  fontWeight?: string;
  textColor?: string;
}

interface AxisDrawingProps extends Omit<HorizontalAxisProps, 'numberOfTicks' | 'textColor'> {
  ticks: { x: number; text: string | null }[];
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
  fontSize,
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
  const hasRoom = ({ x }: { x: number }) =>
    x >= LEAST_ROOM_AT_EDGES - contentInsetLeft && end - x >= LEAST_ROOM_AT_EDGES - contentInsetRight;
  return (
    <View style={style}>
      <ChartCanvas>
        <G transform={`translate(${xOffset} 0)`}>
          {!hideTimeLine && !hideHorizontalLine && (
            <Line stroke={lineColor} x1={0} x2={end + contentInsetRight} y1={0} y2={0} />
          )}
          {(hideLabelsNearEdges ? ticks.filter(hasRoom) : ticks).map(({ text, x }) => (
            <G key={x}>
              {!hideTimeLine && <Line stroke={lineColor} x1={x} x2={x} y1={0} y2={TICK_HEIGHT} />}
              {text !== null && (
                <HorizontalAxisLabel
                  color={color}
                  fontSize={fontSize}
                  fontWeight={fontWeight}
                  text={text}
                  top={TICK_HEIGHT}
                  x={x}
                />
              )}
            </G>
          ))}
          {children}
        </G>
      </ChartCanvas>
    </View>
  );
}
