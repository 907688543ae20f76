import { memo } from 'react';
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
  formatDisplayValue?(value: number): string | number | null | undefined;
}

const BELOW_DATA = 5;
const TO_BASELINE = 3;

/** The levels of a chart. It fills the strip that its caller lays over the chart's edge. */
export const ChartYAxis = memo(function ChartYAxis({
  y,
  valuesToShow,
  numberOfTicks = 3,
  position = 'right',
  backgroundFill,
  formatDisplayValue,
}: ChartYAxisProps) {
  const { dark } = useTheme();
  const color = useAxisColor();
  const [dataTop = 0, dataBottom = 0] = y.range();
  const top = dataTop - TOOLTIP_CONTAINER_BOTTOM_PADDING_TO_DATA_AREA;
  const isLeft = position === 'left';
  const values = position === 'none' ? [] : levelsToShow(y, valuesToShow, numberOfTicks);
  return (
    <ChartCanvas>
      {backgroundFill && (
        <Rect fill={backgroundFill} height={dataBottom + BELOW_DATA - top} width="100%" x={0} y={top} />
      )}
      {values.map((value, index) => (
        <TideraSvgText
          fill={color}
          fontSize={Y_AXIS_FONT_SIZE}
          fontWeight={dark ? '600' : '500'}
          key={`${value}-${index}`} // a level can come twice
          textAnchor={isLeft ? 'start' : 'end'}
          x={isLeft ? 0 : '100%'}
          y={y(value) + TO_BASELINE}>
          {formatDisplayValue?.(value) || value}
        </TideraSvgText>
      ))}
    </ChartCanvas>
  );
});
