/*
 * Turns positions already worked out by calculateRangeVisualization into absolutely placed views,
 * so no scaling happens here. The track comes first, then the band and its two ticks if there are
 * numeric bounds, and the marker last so that it lies on top. Tick draws one bound with its number
 * below.
 */
import { View } from 'react-native';

import type { labStatusOf } from '@/data/labs/labStatusOf';
import { getLabStatusColors } from '@/design-system/theme/getLabStatusColors';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

import type { RangeVisualizationResult } from './calculateRangeVisualization';

interface RangeVisualizationProps {
  rangeViz: RangeVisualizationResult;
  status: ReturnType<typeof labStatusOf>;
}

/**
 * An estimated width for one character of a bound's label, used to centre the text without
 * measuring it. A change of the label's font size calls for a new estimate.
 */
const CHARACTER_WIDTH = 6.5;

/** A thin bar with the lab's range as a band and the value as a mark. */
export function RangeVisualization({ rangeViz, status }: RangeVisualizationProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const colors = getLabStatusColors(theme);
  // The grey of a bar would be lost on the track.
  const markerColor = status === 'noRange' ? colors.noRange.chartPointStroke : colors[status].bar;
  // The band is set by its distance from both sides: a start of 20 and an end of 50 give left 20%
  // and right 50%, which leaves 30% of the track coloured.
  const { hasNumericRange, optimalStartPosition, optimalEndPosition, rangeStart, rangeEnd, valuePosition } =
    rangeViz;
  return (
    <View aria-hidden style={!hasNumericRange && styles.withoutBounds}>
      <View style={styles.frame}>
        <View style={styles.track} />
        {hasNumericRange && (
          <>
            <View
              style={[
                styles.track,
                {
                  backgroundColor: colors.inRange.bar + HexOpacity.percent25,
                  left: `${optimalStartPosition}%`,
                  right: `${100 - optimalEndPosition}%`,
                },
              ]}
            />
            <Tick bound={rangeStart} position={optimalStartPosition} />
            <Tick bound={rangeEnd} position={optimalEndPosition} />
          </>
        )}
        <View style={[styles.marker, { backgroundColor: markerColor, left: `${valuePosition}%` }]} />
      </View>
    </View>
  );
}

/**
 * A null bound is an open side and gets neither line nor number. The label is pulled left by half
 * its estimated width: "100" has three characters, so it moves by 3 × 6.5 / 2 = 9.75 points.
 */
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

/**
 * Everything centres on 12, the middle of the 24-point frame: the track at 10 + 2, the tick at 8 +
 * 4 and the marker at 4 + 8. A change of height needs a matching change of top. The marker's left
 * margin is half its width for the same reason, and withoutBounds takes back the space kept for
 * the numbers.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  // The bounds stand under the frame.
  frame: { height: 24, marginBottom: spacing.ml },
  withoutBounds: { marginBottom: -spacing.ml },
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
