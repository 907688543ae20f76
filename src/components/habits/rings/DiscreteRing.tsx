/*
 * Draws a ring as separate arcs, one for each unit of the goal, the reached ones in the second
 * ring colour and the rest in a fainter one. The shape is worked out once and segmentPath turns it
 * into the path of each arc.
 */
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';

import type { RingColors } from './Ring';
import { DEFAULT_STROKE_WIDTH } from './ringLayout';
import { segmentPath } from './segmentPath';

interface DiscreteRingProps {
  /**
   * A segment is filled when its index is below this, so 2.5 fills three, and more than the goal
   * fills them all.
   */
  actual: number;
  /** The number of segments. */
  goal: number;
  ringColors: RingColors;
  size: number;
  strokeWidth?: number;
  emptyColor?: string;
}

/** A ring with one segment for each unit of its goal. */
export function DiscreteRing({
  actual,
  goal,
  ringColors: [first, second],
  size,
  strokeWidth = DEFAULT_STROKE_WIDTH,
  emptyColor,
}: DiscreteRingProps) {
  const { dark } = useTheme();
  // The radius would be zero or negative, and segmentPath divides by it.
  if (size <= strokeWidth) return null;
  // The opacity is appended to the colour as text, so the ring colours must be strings that can
  // take such a suffix.
  const empty = emptyColor ?? (dark ? second + HexOpacity.percent30 : first + HexOpacity.percent32);
  // A stroke lies half on each side of its path: size 130 and stroke 12 give radius 59, with the
  // outer edge at 65.
  const shape = { center: size / 2, radius: (size - strokeWidth) / 2, strokeWidth };
  return (
    <View pointerEvents="none" style={[styles.ring, { height: size, width: size }]}>
      <Svg height={size} width={size}>
        {Array.from({ length: goal }, (_, index) => (
          <Path
            d={segmentPath(index, goal, shape)}
            fill="none"
            key={index}
            stroke={index < actual ? second : empty}
            strokeLinecap="round"
            strokeWidth={strokeWidth}
          />
        ))}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ ring: { position: 'absolute' } });
