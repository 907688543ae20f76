import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { GLUCOSE_Y_AXIS_WIDTH, Y_AXIS_RIGHT_PADDING } from '@/components/charts/chartLayout';
import type { QuarterTurns } from '@/platform/touchInView';

/** Room beside the first and the last moment, so that the icons there are whole. */
export const EDGE = 12;

/** What the labels at the right edge take of the width. */
export const CHART_SIDE = GLUCOSE_Y_AXIS_WIDTH + Y_AXIS_RIGHT_PADDING - 4;

/** The part of a chart's range that is on view. It moves without a render. */
export interface ChartView {
  /** 1 shows as much as the chart can at once. */
  zoom: SharedValue<number>;
  /** How far the left edge lies from the start of the range. */
  scroll: SharedValue<number>;
  /** How wide the part on view is, without the room at its edges. */
  width: number;
  /** How much wider the whole range is than the widest view of it. */
  excess: number;
}

type Extent = Pick<ChartView, 'width' | 'excess'>;

export function rangeWidth({ excess, width }: Extent, zoom: number): number {
  'worklet';
  return width * excess * zoom;
}

export function keepScrollInside(extent: Extent, zoom: number, scroll: number): number {
  'worklet';
  return Math.min(Math.max(scroll, 0), Math.max(rangeWidth(extent, zoom) - extent.width, 0));
}

/** How charts inside are turned against the screen. */
export const ChartTurnContext = createContext<QuarterTurns>(0);
