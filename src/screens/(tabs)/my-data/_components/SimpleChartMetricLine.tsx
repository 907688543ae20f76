/*
 * Draws one metric as a single SVG path in the mini chart colour. The points and both scales come
 * from the caller, so the line meets any other marks that the caller places with the same scales.
 */
import { memo } from 'react';
import { Path } from 'react-native-svg';

import { chartLine, type LinePoint } from '@/components/charts/chartLine';
import type { ChartTimeScale, ChartValueScale } from '@/components/charts/chartScales';

import { useMiniChartColor } from './useMiniChartColor';

export interface MiniChartPoint extends LinePoint {
  isHidden: boolean;
}

interface SimpleChartMetricLineProps {
  data: MiniChartPoint[];
  x: ChartTimeScale;
  y: ChartValueScale;
  strokeWidth?: number;
}

const isDrawn = ({ isHidden }: MiniChartPoint) => !isHidden;

/** A smooth line with a gap where nothing is known. */
export const SimpleChartMetricLine = memo(function SimpleChartMetricLine({
  data,
  x,
  y,
  strokeWidth = 2.5,
}: SimpleChartMetricLineProps) {
  const color = useMiniChartColor();
  // The predicate keeps hidden points out of the line. When no path comes of it, nothing is
  // rendered in place of a Path without a course.
  const path = chartLine(x, y, isDrawn)(data);
  return path ? (
    <Path
      d={path}
      fill="none"
      id="data-line"
      stroke={color}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={strokeWidth}
    />
  ) : null;
});
