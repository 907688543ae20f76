/*
 * Draws the face of a rating as an SVG on a 24 by 24 grid, scaled to `size`. The outline and eyes
 * are the same for all ratings; only the mouth differs. It is hidden from screen readers, so the
 * control around it has to carry the label.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';

/** Mouths, from the lowest rating to the highest. */
const MOUTHS = [
  'M7.8 17Q12 11.6 16.2 17',
  'M8.4 16.2Q12 13.6 15.6 16.2',
  'M8.4 15.2H15.6',
  'M8 14.2Q12 17.6 16 14.2',
  'M7.4 13.4H16.6Q15.8 18.2 12 18.2T7.4 13.4Z',
];
/**
 * The same path as the third mouth. Rating 0 looks up index -1, finds undefined and falls back to
 * this.
 */
const MIDDLE = 'M8.4 15.2H15.6';

interface SmileyCheckInResponseIconProps {
  /** 1 to 5; anything else shows the face in the middle. */
  rating?: number;
  size?: number;
  color?: string;
}

/** The face of a rating. */
export function SmileyCheckInResponseIcon({ rating = 3, size = 24, color }: SmileyCheckInResponseIconProps) {
  const theme = useTheme();
  const ink = color ?? theme.colors.text.primary;
  const line = {
    fill: 'none',
    stroke: ink,
    strokeWidth: 1.7,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  // On the mouth, `fill` must come after the spread of `line`, which sets it to 'none'. Only the
  // mouth of rating 5 is a closed shape, and it is filled.
  return (
    <Svg aria-hidden height={size} viewBox="0 0 24 24" width={size}>
      <Circle cx={12} cy={12} r={9.8} {...line} />
      <Circle cx={8.7} cy={9.6} fill={ink} r={1.25} />
      <Circle cx={15.3} cy={9.6} fill={ink} r={1.25} />
      <Path d={MOUTHS[rating - 1] ?? MIDDLE} {...line} fill={rating === 5 ? ink : 'none'} />
    </Svg>
  );
}
