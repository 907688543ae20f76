/*
 * Holds the measures that charts and their tooltips share: heights of the tooltip's rows, the
 * space kept free above the data, the room for the axes, and the glucose levels that get a label
 * or a line. The insets are sums of the row heights, so a changed row moves the data along with
 * it. The tooltip sizes are built from the same heights, which keeps the box and its free space in
 * step.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';
import { TARGET_GLUCOSE_RANGE_FROM, TARGET_GLUCOSE_RANGE_TO } from '@/data/glucose/chartConstants';

/**
 * Read once when the module loads, so the sizes stay fixed while the app runs.
 */
const isEnlarged = DevicePlatform.shouldHandleEnlargedText;

// The rows of the tooltip above the data.
export const TOOLTIP_TIME_CONTAINER_HEIGHT_NORMAL = isEnlarged ? 16 : 10;
export const TOOLTIP_TIME_CONTAINER_HEIGHT_LARGE = isEnlarged ? 20 : 14;
export const TOOLTIP_METRIC_CONTAINER_HEIGHT_NORMAL = isEnlarged ? 30 : 22;
export const TOOLTIP_METRIC_CONTAINER_HEIGHT_LARGE = isEnlarged ? 40 : 30;
export const TOOLTIP_METRIC_CONTAINER_TOP_MARGIN = 8;
export const TOOLTIP_CONTAINER_BOTTOM_PADDING_TO_DATA_AREA = 15;

const onlyMetric = (height: number) => height + TOOLTIP_CONTAINER_BOTTOM_PADDING_TO_DATA_AREA;
/**
 * From top to bottom: time, margin, metric, padding. The normal size takes 10 + 8 + 22 + 15 = 55,
 * or 16 + 8 + 30 + 15 = 69 with enlarged text.
 */
const metricAndTime = (height: number, time: number) =>
  time + TOOLTIP_METRIC_CONTAINER_TOP_MARGIN + onlyMetric(height);

/** How much a chart keeps free above its data, so that the tooltip stands clear of it. */
export const ChartTopInset = {
  TOOLTIP_METRIC_AND_TIME_NORMAL: metricAndTime(
    TOOLTIP_METRIC_CONTAINER_HEIGHT_NORMAL,
    TOOLTIP_TIME_CONTAINER_HEIGHT_NORMAL,
  ),
  TOOLTIP_METRIC_AND_TIME_LARGE: metricAndTime(
    TOOLTIP_METRIC_CONTAINER_HEIGHT_LARGE,
    TOOLTIP_TIME_CONTAINER_HEIGHT_LARGE,
  ),
  TOOLTIP_METRIC_ONLY_NORMAL: onlyMetric(TOOLTIP_METRIC_CONTAINER_HEIGHT_NORMAL),
  TOOLTIP_METRIC_ONLY_LARGE: onlyMetric(TOOLTIP_METRIC_CONTAINER_HEIGHT_LARGE),
} as const;

export const X_AXIS_HEIGHT = 28;
export const Y_AXIS_RIGHT_PADDING = 7;
export const GLUCOSE_Y_AXIS_WIDTH = 25;

// Levels of glucose, in mg/dL.
export const GLUCOSE_MIN_TARGET_VALUE = TARGET_GLUCOSE_RANGE_FROM;
export const GLUCOSE_MID_TARGET_VALUE = 110;
export const GLUCOSE_MAX_TARGET_VALUE = TARGET_GLUCOSE_RANGE_TO;
/**
 * Highest first, as they stand on the chart from top to bottom.
 */
export const GLUCOSE_AXIS_VALUES_TO_SHOW: readonly number[] = [
  GLUCOSE_MAX_TARGET_VALUE,
  GLUCOSE_MID_TARGET_VALUE,
  GLUCOSE_MIN_TARGET_VALUE,
];
/**
 * A list of its own, equal to that of the labels; the one for comparisons below is this very list
 * under another name.
 */
export const GLUCOSE_GRIDLINE_VALUES_TO_SHOW: readonly number[] = [...GLUCOSE_AXIS_VALUES_TO_SHOW];
export const GLUCOSE_COMPARE_GRIDLINE_VALUES_TO_SHOW = GLUCOSE_GRIDLINE_VALUES_TO_SHOW;
/** Where the colour of a glucose chart changes. */
export const GLUCOSE_COLOR_TRANSITION_Y_VALUE = 100;
