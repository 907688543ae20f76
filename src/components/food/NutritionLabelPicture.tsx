/*
 * Draws a fixed picture on an 80 by 80 grid, which the viewBox scales to the requested size, so
 * the coordinates stay the same at any size. It is hidden from screen readers.
 */
import { Path, Rect, Svg } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';

/** The table of nutrients from a package, within the corners of a camera's frame. */
export function NutritionLabelPicture({ size }: { size: number }) {
  // Only the four corners take a theme colour; the label keeps its own white ground and grey lines
  // in a dark theme too.
  const { colors } = useTheme();
  return (
    <Svg aria-hidden height={size} viewBox="0 0 80 80" width={size}>
      <Path
        d="M4 20V10a6 6 0 0 1 6-6h10M60 4h10a6 6 0 0 1 6 6v10M76 60v10a6 6 0 0 1-6 6H60M20 76H10a6 6 0 0 1-6-6V60"
        fill="none"
        stroke={colors.text.interactive}
        strokeLinecap="round"
        strokeWidth={3}
      />
      <Rect fill="#FFFFFF" height={56} rx={3} stroke="#1F2A2C" strokeWidth={2} width={42} x={19} y={12} />
      <Path d="M24 20H50" stroke="#1F2A2C" strokeWidth={5} />
      <Path d="M24 28.5H56" stroke="#1F2A2C" strokeWidth={3} />
      <Path
        d="M24 36H38M50 36H56M24 43H42M50 43H56M28 50H40M50 50H56M24 57H36M50 57H56"
        stroke="#70797D"
        strokeWidth={2.5}
      />
      <Path d="M24 39.5H56M24 46.5H56M24 53.5H56" stroke="#C9CDCE" strokeWidth={1} />
      <Path d="M24 62.5H56" stroke="#1F2A2C" strokeWidth={2} />
    </Svg>
  );
}
