/*
 * Draws an unfilled dashed circle whose radius leaves out half the stroke, so the line stays
 * within the square.
 */
import Svg, { Circle } from 'react-native-svg';

const STROKE_WIDTH = 1.5;

export const DashedRing = ({ size, color }: { size: number; color: string }) => (
  <Svg height={size} width={size}>
    <Circle
      cx={size / 2}
      cy={size / 2}
      fill="none"
      r={(size - STROKE_WIDTH) / 2}
      stroke={color}
      strokeDasharray="3 3"
      strokeWidth={STROKE_WIDTH}
    />
  </Svg>
);
