/*
 * Turns a day's food logs and glucose anomalies into a row of numbers with labels, parted by thin
 * lines. The counts are worked out anew on each render from the two lists, and the memo skips
 * renders while the props stay the same objects.
 */
import { Fragment, memo } from 'react';
import { View } from 'react-native';

import { HealthLogMachineState } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title1 } from '@/design-system/typography/Title1';
import { plural } from '@/lib/plural';

interface DayReviewTileProps {
  foodLogsWithFoodItems: readonly FoodLogWithFoodItems[];
  /**
   * Only the length is read, so the items may be of any type. Left out, it counts as no spikes.
   */
  glucoseAnomalies?: readonly unknown[];
}

/** All counts stay on one line: the card is as high as its neighbours. */
const FITTED = {
  adjustsFontSizeToFit: true,
  maxFontSizeMultiplier: 1.1,
  minimumFontScale: 0.7,
  numberOfLines: 1,
};

/** Counts a day's meals, those that wait for a review, and its spikes. */
export const DayReviewTile = memo(function DayReviewTile({
  foodLogsWithFoodItems,
  glucoseAnomalies = [],
}: DayReviewTileProps) {
  const styles = createStyles(useTheme());
  // These logs are part of the total as well: with 3 logs, 1 of them unreviewed, the tile shows 3
  // and 1, not 2 and 1.
  const unreviewed = foodLogsWithFoodItems.filter(
    ({ entry }) => entry.machineState === HealthLogMachineState.Unreviewed,
  ).length;
  const spikes = glucoseAnomalies.length;
  // The total stays even at 0, while the other two drop out at 0, together with their divider. The
  // labels serve as React keys below, so they must differ from each other; the words "unreviewed"
  // and "glucose" see to that.
  const counts = [
    { count: foodLogsWithFoodItems.length, label: plural(foodLogsWithFoodItems.length, 'log') },
    ...(unreviewed ? [{ count: unreviewed, label: `unreviewed ${plural(unreviewed, 'log')}` }] : []),
    ...(spikes ? [{ count: spikes, label: `glucose ${plural(spikes, 'spike')}` }] : []),
  ];
  return (
    <View style={styles.tile}>
      <Footnote color="secondary" maxFontSizeMultiplier={1.1}>
        Review
      </Footnote>
      <View style={styles.counts}>
        {counts.map(({ count, label }, index) => (
          <Fragment key={label}>
            {index > 0 && <View style={styles.divider} />}
            <View accessible style={styles.count}>
              <Title1 maxFontSizeMultiplier={1.1}>{count}</Title1>
              <Footnote {...FITTED} color="secondary" style={styles.label}>
                {label}
              </Footnote>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
});

/**
 * Both `count` and `label` may shrink. That gives the label a limited width on a crowded row,
 * which its font then scales down to fit.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  tile: {
    backgroundColor: colors.background.glass,
    borderRadius: borderRadii.md,
    gap: spacing.xs,
    padding: spacing.sm,
  },
  counts: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  count: { alignItems: 'baseline', flexDirection: 'row', flexShrink: 1, gap: spacing.xs },
  label: { flexShrink: 1 },
  divider: { backgroundColor: colors.glassDivider, height: 20, width: 1 },
}));
