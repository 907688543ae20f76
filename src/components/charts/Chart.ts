import { ChartBackgroundGradient } from './ChartBackgroundGradient';
import { ChartCallout } from './ChartCallout';
import { ChartDataLine } from './ChartDataLine';
import { ChartEntries } from './ChartEntries';
import { ChartFixedIndicator } from './ChartFixedIndicator';
import { ChartGridlines } from './ChartGridlines';
import { ChartInteractionHandlers } from './ChartInteractionHandlers';
import {
  ChartTopInset,
  GLUCOSE_AXIS_VALUES_TO_SHOW,
  GLUCOSE_COLOR_TRANSITION_Y_VALUE,
  GLUCOSE_COMPARE_GRIDLINE_VALUES_TO_SHOW,
  GLUCOSE_GRIDLINE_VALUES_TO_SHOW,
  GLUCOSE_MAX_TARGET_VALUE,
  GLUCOSE_MIN_TARGET_VALUE,
  GLUCOSE_Y_AXIS_WIDTH,
  X_AXIS_HEIGHT,
  Y_AXIS_RIGHT_PADDING,
} from './chartLayout';
import { ChartLinearAxis } from './ChartLinearAxis';
import { ChartRelativeTimeAxis } from './ChartRelativeTimeAxis';
import { useChartBandScale, useChartLinearScale, useChartTimeScale, useChartValueScale } from './chartScales';
import { useChartSelectedDataPoint, useChartSelectedTime, useChartShowActiveTime } from './chartSelection';
import { ChartSelectionTooltip } from './ChartSelectionTooltip';
import { ChartTimeAxis } from './ChartTimeAxis';
import { ChartYAxis } from './ChartYAxis';
import { ChartZones } from './ChartZones';

/** All that a chart is made of: pieces that share its scales, and the measures to lay them out by. */
export const Chart = {
  BackgroundGradient: ChartBackgroundGradient,
  Callout: ChartCallout,
  DataLine: ChartDataLine,
  Zones: ChartZones,
  Entries: ChartEntries,
  Gridlines: ChartGridlines,
  InteractionHandlers: ChartInteractionHandlers,
  SelectionTooltip: ChartSelectionTooltip,
  TimeAxis: ChartTimeAxis,
  LinearAxis: ChartLinearAxis,
  RelativeTimeAxis: ChartRelativeTimeAxis,
  YAxis: ChartYAxis,
  FixedIndicator: ChartFixedIndicator,
  TopInset: ChartTopInset,
  GLUCOSE_AXIS_VALUES_TO_SHOW,
  GLUCOSE_GRIDLINE_VALUES_TO_SHOW,
  GLUCOSE_COMPARE_GRIDLINE_VALUES_TO_SHOW,
  GLUCOSE_MAX_TARGET_VALUE,
  GLUCOSE_MIN_TARGET_VALUE,
  GLUCOSE_COLOR_TRANSITION_Y_VALUE,
  X_AXIS_HEIGHT,
  Y_AXIS_RIGHT_PADDING,
  GLUCOSE_Y_AXIS_WIDTH,
  useLinearScale: useChartLinearScale,
  useTimeScale: useChartTimeScale,
  useBandScale: useChartBandScale,
  useValueScale: useChartValueScale,
  useSelectedTime: useChartSelectedTime,
  useSelectedDataPoint: useChartSelectedDataPoint,
  useShowActiveTime: useChartShowActiveTime,
} as const;
