/*
 * Writes each value in a small tinted box near its point, centred on it. While a point is selected
 * the other labels fade to half, so that its own stands out.
 */
import { memo } from 'react';
import { G, Rect } from 'react-native-svg';

import { getLabStatusColors } from '@/design-system/theme/getLabStatusColors';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';
import { formatNumber } from '@/lib/formatNumber';

import type { ChartScalesAndPoints } from './BiomarkerChartPoints';

/**
 * The text is not measured. Its baseline is set 12 below the top of this box.
 */
const BOX = { width: 36, height: 18 };
const GAP = 10;

/** Each value under its point, or above it where there is no room below. */
export const BiomarkerChartValueLabels = memo(function BiomarkerChartValueLabels({
  points,
  selectedPoint,
  timeScale,
  valueScale,
  plotBottom,
}: ChartScalesAndPoints & { plotBottom: number }) {
  const colors = getLabStatusColors(useTheme());
  return (
    <>
      {points.map(({ date, value, status }) => {
        const { chartLabelFill, chartLabelText } = colors[status];
        const x = timeScale(date);
        const y = valueScale(value);
        // The label goes below as long as its box ends within the plot. With a plot bottom of 204,
        // a point at y 176 has its box from 186 to exactly 204. At 177 it would end at 205, so it
        // moves up to 149 and ends at 167, again 10 from the point.
        const top = y + BOX.height + GAP > plotBottom ? y - BOX.height - GAP : y + GAP;
        return (
          <G key={date} opacity={selectedPoint && date !== selectedPoint.date ? 0.5 : 1}>
            <Rect {...BOX} fill={chartLabelFill} opacity={0.8} rx={6} x={x - BOX.width / 2} y={top} />
            <TideraSvgText
              fill={chartLabelText}
              fontSize={10}
              fontWeight="500"
              textAnchor="middle"
              x={x}
              y={top + 12}>
              {formatNumber(value, 1, 1)}
            </TideraSvgText>
          </G>
        );
      })}
    </>
  );
});
