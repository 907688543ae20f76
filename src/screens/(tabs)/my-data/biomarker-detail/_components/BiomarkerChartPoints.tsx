/*
 * Draws a circle for each point in the colours of its status, and a short line above the selected
 * one that leads up to the tooltip. It holds no state: positions come from the scales of the chart
 * and the selection from its props. The props type declared here is also the one from which the
 * tooltip and the value labels take theirs.
 */
import { memo } from 'react';
import { Circle, Line } from 'react-native-svg';

import type { ChartTimeScale, ChartValueScale } from '@/components/charts/chartScales';
import { getLabStatusColors } from '@/design-system/theme/getLabStatusColors';
import { useTheme } from '@/design-system/theme/useTheme';

import type { BiomarkerChartPoint } from '../_data/getBiomarkerChartData';

export interface ChartScalesAndPoints {
  /** Oldest first. */
  points: readonly BiomarkerChartPoint[];
  selectedPoint?: BiomarkerChartPoint;
  timeScale: ChartTimeScale;
  valueScale: ChartValueScale;
}

/**
 * The newest point grows to 7 and the selected one to 8. A point that is both counts as selected.
 */
const RADIUS = 4;

/** The newest and the selected point stand out. */
export const BiomarkerChartPoints = memo(function BiomarkerChartPoints({
  points,
  selectedPoint,
  timeScale,
  valueScale,
}: ChartScalesAndPoints) {
  const theme = useTheme();
  const colors = getLabStatusColors(theme);
  // Undefined without a selection. The line is drawn on a check for undefined, since 0 is a valid
  // coordinate.
  const selectedX = selectedPoint && timeScale(selectedPoint.date);
  const selectedY = selectedPoint && valueScale(selectedPoint.value);
  return (
    <>
      {points.map((point) => {
        const { chartPointFill, chartPointStroke } = colors[point.status];
        // Compared by date and not by reference, so the selection survives when the points are
        // built anew.
        const isSelected = point.date === selectedPoint?.date;
        // Relies on the order of the points, in which the last is the newest.
        const isNewest = point === points.at(-1);
        return (
          <Circle
            cx={timeScale(point.date)}
            cy={valueScale(point.value)}
            fill={isSelected || isNewest ? chartPointFill : theme.colors.background.quaternary}
            key={point.date}
            r={RADIUS + (isSelected ? 4 : isNewest ? 3 : 0)}
            stroke={chartPointStroke}
            strokeWidth={isSelected ? 4 : 2}
          />
        );
      })}
      {selectedX !== undefined && selectedY !== undefined && (
        <Line
          opacity={0.6}
          stroke={theme.colors.text.secondary}
          x1={selectedX}
          x2={selectedX}
          y1={selectedY - 18}
          y2={selectedY - 12}
        />
      )}
    </>
  );
});
