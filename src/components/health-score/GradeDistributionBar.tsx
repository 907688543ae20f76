/*
 * Draws one horizontal bar split by grade, each segment as wide as its share of the biomarkers.
 * With onPress the bar becomes a button whose label reads the counts aloud; otherwise it is a
 * plain view.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { GradeCounts } from '@/data/health-score/biomarkerScores';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { palette } from '@/design-system/theme/palette';
import { useTheme } from '@/design-system/theme/useTheme';

interface GradeDistributionBarProps {
  gradeCounts: GradeCounts;
  height?: number;
  minWidth?: number;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** Worst first. */
export const GRADES = ['F', 'D', 'C', 'B', 'A'] as const;
const COLORS = {
  A: palette.green[200],
  B: palette.green[300],
  C: palette.yellow[200],
  D: palette.orange[300],
  F: palette.orange[600],
};

/** How many biomarkers have each grade. */
export function GradeDistributionBar({
  gradeCounts,
  height = 12,
  minWidth = 100,
  style,
  onPress,
}: GradeDistributionBarProps) {
  const { borderRadii } = useTheme();
  // Grades with no biomarkers are dropped, so they take up neither a segment nor a gap, and the
  // order of GRADES is kept.
  const present = GRADES.filter((grade) => gradeCounts[grade] > 0);
  if (present.length === 0) return null;
  const bar = (
    <View style={[styles.bar, { borderRadius: borderRadii.md, height, minWidth }]}>
      {present.map((grade) => (
        <View
          key={grade}
          style={[styles.segment, { backgroundColor: COLORS[grade], flex: gradeCounts[grade] }]}
        />
      ))}
    </View>
  );
  // With one F and three B, the segments share the width 1 to 3 and the label says "Grades: 1 F, 3
  // B".
  return onPress ? (
    <OpacityButton
      accessibilityLabel={`Grades: ${present.map((grade) => `${gradeCounts[grade]} ${grade}`).join(', ')}`}
      activeOpacity={0.7}
      containerStyle={style}
      onPress={onPress}>
      {bar}
    </OpacityButton>
  ) : (
    <View style={style}>{bar}</View>
  );
}

/**
 * The minimum width keeps a very small share from vanishing beside large ones.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 1, overflow: 'hidden' },
  segment: { minWidth: 1 },
});
