import { Fragment, memo } from 'react';
import { Rect } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';

import { Y_AXIS_FONT_SIZE } from './axisFontSize';
import { ChartCanvas } from './ChartCanvas';
import { TOOLTIP_CONTAINER_BOTTOM_PADDING_TO_DATA_AREA } from './chartLayout';
import type { ChartValueScale } from './chartScales';
import { levelsToShow } from './levelsToShow';
import { useAxisColor } from './useAxisColor';

interface ChartYAxisProps {
  y: ChartValueScale;
  /** Without them, about as many round values as asked. */
  valuesToShow?: readonly number[];
  numberOfTicks?: number;
  position?: 'left' | 'right' | 'none';
  /** Keeps the data behind the labels out of sight. */
  backgroundFill?: string;
  /** Lines pass behind the labels. An edge in the colour of the ground keeps these readable. */
  isOverData?: boolean;
  formatDisplayValue?(value: number): string | number | null | undefined;
}

const BELOW_DATA = 5;
const TO_BASELINE = 3;
const EDGE_WIDTH = 4;

/** The levels of a chart. It fills the strip that its caller lays over the chart's edge. */
export const ChartYAxis = memo(function ChartYAxis({
  y,
  valuesToShow,
  numberOfTicks = 3,
  position = 'right',
  backgroundFill,
  isOverData = false,
  formatDisplayValue,
}: ChartYAxisProps) {
  const { colors, dark } = useTheme();
  const color = useAxisColor();
  const [dataTop = 0, dataBottom = 0] = y.range();
  const top = dataTop - TOOLTIP_CONTAINER_BOTTOM_PADDING_TO_DATA_AREA;
  const isLeft = position === 'left';
  const edge = isOverData && {
    stroke: colors.background.primary,
    strokeLinejoin: 'round' as const,
    strokeWidth: EDGE_WIDTH,
  };
  const values = position === 'none' ? [] : levelsToShow(y, valuesToShow, numberOfTicks);
  return (
    <ChartCanvas>
      {backgroundFill && (
        <Rect fill={backgroundFill} height={dataBottom + BELOW_DATA - top} width="100%" x={0} y={top} />
      )}
      {values.map((value, index) => {
        const label = {
          children: formatDisplayValue?.(value) || value,
          fill: color,
          fontSize: Y_AXIS_FONT_SIZE,
          fontWeight: dark ? '600' : '500',
          textAnchor: isLeft ? 'start' : 'end',
          x: isLeft ? 0 : '100%',
          y: y(value) + TO_BASELINE,
        } as const;
        return (
          // A level can come twice.
          <Fragment key={`${value}-${index}`}>
            {edge && <TideraSvgText {...label} {...edge} />}
            <TideraSvgText {...label} />
          </Fragment>
        );
      })}
    </ChartCanvas>
  );
});
