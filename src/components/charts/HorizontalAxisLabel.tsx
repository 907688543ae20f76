/*
 * Writes one line of text centred on `x`, for the horizontal axes.
 */
import type { TextProps } from 'react-native-svg';

import { TideraSvgText } from '@/design-system/typography/TideraSvgText';

interface HorizontalAxisLabelProps extends Pick<TextProps, 'fontWeight'> {
  text: string;
  x: number;
  /** Where the line of text begins. */
  top: number;
  color: string;
  fontSize?: number;
}

/**
 * SVG places text by its baseline, so `top` is converted: a top of 6 at font size 12 puts the
 * baseline at 20.
 */
export const HorizontalAxisLabel = ({
  text,
  x,
  top,
  color,
  fontSize = 12,
  fontWeight = '400',
}: HorizontalAxisLabelProps) => (
  <TideraSvgText
    fill={color}
    fontSize={fontSize}
    fontWeight={fontWeight}
    letterSpacing={-0.15}
    textAnchor="middle"
    x={x}
    y={top + fontSize + 2}>
    {text}
  </TideraSvgText>
);
