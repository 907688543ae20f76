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
  dashed?: boolean;
  strokeWidth?: number;
}

const isShown = ({ hideValue }: DataPoint) => !hideValue;

/** A smooth line through the points that are shown. */
export const ChartDataLine = memo(function ChartDataLine({
  data,
  x,
  y,
  strokeColor,
  dashed = false,
  strokeWidth = 2,
}: ChartDataLineProps) {
  const { colors } = useTheme();
  const path = useMemo(() => chartLine(x, y, isShown)(data), [data, x, y]);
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
