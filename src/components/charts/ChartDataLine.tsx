/*
 * Turns data points into a single SVG path by way of the chart's two scales and draws it as an
 * unfilled stroke, or draws nothing when no path results.
 */
import type { CurveFactory } from 'd3-shape';
import { memo, useMemo } from 'react';
import { Path } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';
import { testProperties } from '@/lib/testProperties';

import { chartLine, type LinePoint } from './chartLine';
import type { ChartValueScale, ChartXScale } from './chartScales';

interface DataPoint extends LinePoint {
  hideValue?: boolean;
}

interface ChartDataLineProps {
  data: readonly DataPoint[];
  x: ChartXScale;
  y: ChartValueScale;
  strokeColor?: string;
  /**
   * Looks like dots: strokes of 0.25 with round caps, 4 apart, repeat every 4.25 units.
   */
  dashed?: boolean;
  strokeWidth?: number;
  curveFactory?: CurveFactory;
}

const isShown = ({ hideValue }: DataPoint) => !hideValue;

/** A line through the points that are shown, smooth unless another curve is given. */
export const ChartDataLine = memo(function ChartDataLine({
  data,
  x,
  y,
  strokeColor,
  dashed = false,
  strokeWidth = 2,
  curveFactory,
}: ChartDataLineProps) {
  const { colors } = useTheme();
  // Recomputed only when one of these is a new object or function. Points changed within the same
  // array would not be redrawn, and a scale built anew on each render would defeat the memo.
  const path = useMemo(() => chartLine(x, y, isShown, curveFactory)(data), [data, x, y, curveFactory]);
  if (!path) return null;
  return (
    <Path
      {...testProperties('data-line')}
      d={path}
      fill="none"
      stroke={strokeColor ?? colors.white}
      strokeDasharray={dashed ? [0.25, 4] : undefined}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={strokeWidth}
    />
  );
});
