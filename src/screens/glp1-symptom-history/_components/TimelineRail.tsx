/*
 * Lays out a card with a dot to its left and, if another entry follows, a line leading down to
 * that entry's dot.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface TimelineRailProps {
  /** A line leads from here to the next entry of the day. */
  hasNext: boolean;
  children: ReactNode;
  /**
   * Set on the whole row, so a test finds the card and its rail together.
   */
  testID?: string;
}

/** A card beside the thread of its day. */
export function TimelineRail({ hasNext, children, testID }: TimelineRailProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row} testID={testID}>
      <View style={styles.rail}>
        <View style={styles.dot} />
        {hasNext && <View style={styles.line} />}
      </View>
      <View style={styles.card}>{children}</View>
    </View>
  );
}

/**
 * The rail is as tall as the row, including the card's bottom margin, and the line fills what is
 * left below the dot. Its negative margin extends it by spacing.m into the next row, just the
 * padding above that row's dot, so the two values must change together or the thread breaks or
 * overshoots.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s },
  rail: { alignItems: 'center', paddingTop: spacing.m, width: 18 },
  dot: { backgroundColor: colors.border, borderRadius: 5, height: 9, width: 9 },
  line: { backgroundColor: colors.divider, flex: 1, marginBottom: -spacing.m, width: 1.5 },
  card: {
    backgroundColor: colors.background.secondary,
    borderColor: colors.border,
    borderRadius: borderRadii.lg,
    borderWidth: StyleSheet.hairlineWidth,
    flex: 1,
    gap: spacing.s,
    marginBottom: spacing.sm,
    padding: spacing.sm,
  },
}));
