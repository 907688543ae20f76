import { View } from 'react-native';

import { getLabStatusColors } from '@/design-system/theme/getLabStatusColors';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

import type { RangeVisualizationResult } from './calculateRangeVisualization';

interface RangeVisualizationProps {
  rangeViz: RangeVisualizationResult;
  isInRange: boolean;
  /** Written under the bar when there is no range. */
  fallbackText?: string;
}

const CHARACTER_WIDTH = 6.5;

/** A thin bar with the lab's range as a band and the value as a mark. */
export function RangeVisualization({ rangeViz, isInRange, fallbackText }: RangeVisualizationProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { inRange, outOfRange } = getLabStatusColors(theme);
  const { hasNumericRange, optimalStartPosition, optimalEndPosition, rangeStart, rangeEnd, valuePosition } =
    rangeViz;
  return (
    <View aria-hidden style={!hasNumericRange && styles.withFallback}>
      <View style={styles.frame}>
        <View style={styles.track} />
        <View
          style={[
            styles.track,
            {
              backgroundColor: inRange.bar + HexOpacity.percent25,
              left: `${optimalStartPosition}%`,
              right: `${100 - optimalEndPosition}%`,
            },
          ]}
        />
        {hasNumericRange && <Tick bound={rangeStart} position={optimalStartPosition} />}
        {hasNumericRange && <Tick bound={rangeEnd} position={optimalEndPosition} />}
        <View
          style={[
            styles.marker,
            { backgroundColor: (isInRange ? inRange : outOfRange).bar, left: `${valuePosition}%` },
          ]}
        />
      </View>
      {!hasNumericRange && fallbackText && <Caption1 color="secondary">{fallbackText}</Caption1>}
    </View>
  );
}

function Tick({ bound, position }: { bound: number | null; position: number }) {
  const styles = createStyles(useTheme());
  if (bound === null) return null;
  const text = String(bound);
  return (
    <>
      <View style={[styles.tick, { left: `${position}%` }]} />
      <Caption1
        color="secondary"
        numberOfLines={1}
        style={[styles.bound, { left: `${position}%`, marginLeft: (-text.length * CHARACTER_WIDTH) / 2 }]}>
        {text}
      </Caption1>
    </>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  // The bounds stand under the frame.
  frame: { height: 24, marginBottom: spacing.ml },
  withFallback: { marginBottom: -spacing.s },
  track: {
    backgroundColor: colors.overlay,
    borderRadius: 2,
    height: 4,
    left: 0,
    position: 'absolute',
    right: 0,
    top: 10,
  },
  tick: { backgroundColor: colors.text.secondary, height: 8, position: 'absolute', top: 8, width: 1 },
  bound: { position: 'absolute', top: 24 },
  marker: { borderRadius: 3, height: 16, marginLeft: -3, position: 'absolute', top: 4, width: 6 },
}));
