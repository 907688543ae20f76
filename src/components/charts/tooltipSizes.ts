/*
 * Gives the tooltip its measures in two sizes, each with values for normal and for enlarged text.
 * The heights come from the chart layout, which also reckons the free space above the data from
 * them; a height set here instead would no longer match that space.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';

import {
  TOOLTIP_METRIC_CONTAINER_HEIGHT_LARGE,
  TOOLTIP_METRIC_CONTAINER_HEIGHT_NORMAL,
  TOOLTIP_TIME_CONTAINER_HEIGHT_LARGE,
  TOOLTIP_TIME_CONTAINER_HEIGHT_NORMAL,
} from './chartLayout';

const isEnlarged = DevicePlatform.shouldHandleEnlargedText;

const NORMAL = {
  timeHeight: TOOLTIP_TIME_CONTAINER_HEIGHT_NORMAL,
  pillHeight: TOOLTIP_METRIC_CONTAINER_HEIGHT_NORMAL,
  pillPadding: isEnlarged ? 12 : 8,
  timeFontSize: isEnlarged ? 16 : 12,
  valueFontSize: isEnlarged ? 18 : 14,
  /** From the top of the pill to that of its content. */
  valueOffset: isEnlarged ? 6 : 4,
  buttonDiameter: isEnlarged ? 18 : 14,
  buttonGap: isEnlarged ? 8 : 5,
  characterWidth: 7,
};
/**
 * Taken from the normal set, so the larger one must have the same fields.
 */
export type TooltipSizes = typeof NORMAL;

const LARGER: TooltipSizes = {
  timeHeight: TOOLTIP_TIME_CONTAINER_HEIGHT_LARGE,
  pillHeight: TOOLTIP_METRIC_CONTAINER_HEIGHT_LARGE,
  pillPadding: isEnlarged ? 16 : 12,
  timeFontSize: isEnlarged ? 20 : 16,
  valueFontSize: isEnlarged ? 22 : 18,
  valueOffset: isEnlarged ? 8 : 6,
  buttonDiameter: isEnlarged ? 24 : 18,
  buttonGap: isEnlarged ? 11 : 8,
  characterWidth: 11,
};

/**
 * Returns one of two shared objects, the same at each call, so callers must not change them.
 */
export const getTooltipSizes = (larger: boolean): TooltipSizes => (larger ? LARGER : NORMAL);
