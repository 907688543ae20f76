/*
 * Turns a scale of plain values into ticks and leaves the drawing to `HorizontalAxis`. The scale
 * chooses round values near the requested number and also places them, so ticks and data agree as
 * long as both use the same scale. Insets, style and font weight pass through untouched.
 */
import { memo } from 'react';

import { useTheme } from '@/design-system/theme/useTheme';

import { TIME_AXIS_FONT_SIZE } from './axisFontSize';
import type { ChartValueScale } from './chartScales';
import { HorizontalAxis, type HorizontalAxisProps } from './HorizontalAxis';

/** The values under a chart whose horizontal scale is one of plain values. */
export const ChartLinearAxis = memo(function ChartLinearAxis({
  linearScale,
  numberOfTicks = 5,
  fontSize = TIME_AXIS_FONT_SIZE,
  textColor,
  ...axis
}: HorizontalAxisProps & { linearScale: ChartValueScale }) {
  const { colors } = useTheme();
  return (
    <HorizontalAxis
      {...axis}
      color={textColor ?? colors.text.tertiary}
      fontSize={fontSize}
      lineColor={colors.divider}
      range={linearScale.range()}
      ticks={linearScale
        .ticks(numberOfTicks)
        .map((value) => ({ x: linearScale(value), text: String(value) }))}
    />
  );
});
