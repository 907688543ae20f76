import type { StyleProp, ViewStyle } from 'react-native';

import type { GlucoseChartData } from '@/data/glucose/GlucoseChartData';
import { MAX_GLUCOSE_LINE, MIN_GLUCOSE_LINE } from '@/data/glucose/glucoseDisplayRange';

export const NO_ZONES: NonNullable<GlucoseChartData['zones']> = [];

/** The hard boundaries of a chart that has none. */
export const UNBOUNDED = { lowerBound: MIN_GLUCOSE_LINE, upperBound: MAX_GLUCOSE_LINE };

/** How a glucose chart looks and what it answers to. Times are milliseconds. */
export interface GlucoseChartDisplay {
  /** The size with the time axis; 225 high and as wide as the screen where it is not given. */
  chartHeight?: number;
  chartWidth?: number;
  style?: StyleProp<ViewStyle>;
  displayTimeRange?: readonly [start: number, end: number];
  /** Selected at first, and again whenever it changes. */
  activeTime?: number | null;
  showActiveTime?: boolean;
  /** Writes the selected time in the axis instead of the tooltip. */
  showActiveTimeInAxis?: boolean;
  largerElements?: boolean;
  onTimeSelected?(time: Date): void;
  onUserIsInteracting?(isInteracting: boolean): void;
  /** The chart can be pinched and moved sideways. */
  zoomEnabled?: boolean;
  isToday?: boolean;
  /** A tap opens the item under the finger. */
  tappableZonesEnabled?: boolean;
  /** Only a tap on an item's icon opens it; any other reads the line. */
  tappableIconsEnabled?: boolean;
  addLogFromTooltip?: boolean;
  yAxisValuesToShow?: readonly number[];
  hideGridlines?: boolean;
  highlightExerciseSegments?: boolean;
  calloutInfo?: { timestamp: number; message: string };
  activeEntryId?: string;
  hardBoundaries?: { lowerBound: number; upperBound: number };
  showSteloAttribution?: boolean;
  showDexcomAttribution?: boolean;
  /** Called once the data is drawn. */
  measurePerformance?(): void;
}

export interface GlucoseChartProps {
  data: GlucoseChartData;
  display: GlucoseChartDisplay;
  /** The chart of one event's zone. */
  isEventGlucoseChart?: boolean;
}
