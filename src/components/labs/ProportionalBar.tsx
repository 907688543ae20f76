/*
 * Draws one coloured segment per kind of result in a row, with the count itself as its flex
 * weight, so no percentages are worked out.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getLabStatusColors } from '@/design-system/theme/getLabStatusColors';
import { useTheme } from '@/design-system/theme/useTheme';

interface ProportionalBarProps {
  inRangeCount: number;
  outOfRangeCount: number;
  noRangeCount?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** How many results lie in their range, out of it, and have none. */
export function ProportionalBar({
  inRangeCount,
  outOfRangeCount,
  noRangeCount = 0,
  height = 12,
  style,
}: ProportionalBarProps) {
  const theme = useTheme();
  const { inRange, noRange, outOfRange } = getLabStatusColors(theme);
  // Counts of 8, 3 and 1 give 8/12, 3/12 and 1/12 of the width. A zero count draws no segment. The
  // colour serves as the React key, so the three must differ.
  const segments: [color: string, count: number][] = [
    [inRange.bar, inRangeCount],
    [outOfRange.bar, outOfRangeCount],
    [noRange.bar, noRangeCount],
  ];
  return (
    <View style={[styles.bar, { borderRadius: theme.borderRadii.md, height }, style]}>
      {segments.map(
        ([backgroundColor, flex]) =>
          flex > 0 && <View key={backgroundColor} style={{ backgroundColor, flex }} />,
      )}
    </View>
  );
}

/**
 * Hiding the overflow clips the square segments to the bar's rounded corners.
 */
const styles = StyleSheet.create({ bar: { flexDirection: 'row', overflow: 'hidden' } });
