/*
 * Draws one dashed horizontal line per level of a chart. The levels come from `levelsToShow`,
 * which `ChartYAxis` calls with the same three inputs, so equal props give lines that match its
 * labels. The scale `y` then turns each level into a height.
 */
import { memo } from 'react';
import { G, Line } from 'react-native-svg';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { testProperties } from '@/lib/testProperties';

import type { ChartValueScale } from './chartScales';
import { levelsToShow } from './levelsToShow';

interface ChartGridlinesProps {
  y: ChartValueScale;
  valuesToShow?: readonly number[];
  numberOfTicks?: number;
  /** The lines end before the labels on that side. */
  yAxisPosition?: 'left' | 'right' | 'none';
  contentWidth: number;
  color?: string;
  /**
   * Taken off on the side of the labels alone: with a width of 300 and labels on the right, lines
   * run from 0 to 275.
   */
  edgePadding?: number;
}

const DASHES = [4, 4];

/** Dashed lines across a chart's content. */
export const ChartGridlines = memo(function ChartGridlines({
  y,
  valuesToShow,
  numberOfTicks = 3,
  yAxisPosition,
  contentWidth,
  color,
  edgePadding = 25,
}: ChartGridlinesProps) {
  const { colors, dark } = useTheme();
  // The opacity is appended to the colour string, so `tertiary` has to be a hex colour without its
  // own alpha.
  const stroke = color ?? (dark ? colors.text.tertiary + HexOpacity.percent70 : colors.divider);
  return (
    <G {...testProperties('chart-gridlines')}>
      {levelsToShow(y, valuesToShow, numberOfTicks).map((value, index) => (
        <Line
          {...testProperties(`chart-gridline-${value}`)}
          key={`${value}-${index}`}
          stroke={stroke}
          strokeDasharray={DASHES}
          x1={yAxisPosition === 'left' ? edgePadding : 0}
          x2={contentWidth - (yAxisPosition === 'right' ? edgePadding : 0)}
          y1={y(value)}
          y2={y(value)}
        />
      ))}
    </G>
  );
});
