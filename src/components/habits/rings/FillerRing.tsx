/*
 * Draws an empty circle in the background colour of rings, slightly smaller than a habit's ring of
 * the same size.
 */
import { StyleSheet, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';

/**
 * Taken off the radius: size 130 and stroke 12 give 58, so the outer edge lies at 64, one point
 * within the box.
 */
const RING_EDGE_INSET = 1;

/** Holds the place of a habit that is not chosen yet. */
export function FillerRing({ size, strokeSize }: { size: number; strokeSize: number }) {
  const { ringBackground } = useTheme().colors;
  const radius = (size - strokeSize) / 2 - RING_EDGE_INSET;
  // A circle needs a positive radius, so a box too small for its stroke draws nothing.
  if (radius <= 0) return null;
  return (
    <View pointerEvents="none" style={[styles.ring, { height: size, width: size }]}>
      <Svg height={size} width={size}>
        <Circle
          cx={size / 2}
          cy={size / 2}
          fill="none"
          r={radius}
          stroke={ringBackground}
          strokeWidth={strokeSize}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ ring: { position: 'absolute' } });
