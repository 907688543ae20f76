import { Fragment, memo } from 'react';
import { View } from 'react-native';

import { HealthLogMachineState } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title1 } from '@/design-system/typography/Title1';

interface DayReviewTileProps {
  foodLogsWithFoodItems: readonly FoodLogWithFoodItems[];
  glucoseAnomalies?: readonly unknown[];
}

const logs = (count: number) => (count === 1 ? 'log' : 'logs');

/** Counts a day's meals, those that wait for a review, and its spikes. */
export const DayReviewTile = memo(function DayReviewTile({
  foodLogsWithFoodItems,
  glucoseAnomalies = [],
}: DayReviewTileProps) {
  const styles = createStyles(useTheme());
  const unreviewed = foodLogsWithFoodItems.filter(
    ({ entry }) => entry.machineState === HealthLogMachineState.Unreviewed,
  ).length;
  const spikes = glucoseAnomalies.length;
  const counts = [
    { count: foodLogsWithFoodItems.length, label: logs(foodLogsWithFoodItems.length) },
    ...(unreviewed ? [{ count: unreviewed, label: `unreviewed ${logs(unreviewed)}` }] : []),
    ...(spikes ? [{ count: spikes, label: `glucose spike${spikes === 1 ? '' : 's'}` }] : []),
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
              <Footnote color="secondary" maxFontSizeMultiplier={1.1}>
                {label}
              </Footnote>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
});

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  tile: {
    backgroundColor: colors.background.glass,
    borderRadius: borderRadii.md,
    gap: spacing.xs,
    padding: spacing.sm,
  },
  counts: { alignItems: 'center', columnGap: spacing.sm, flexDirection: 'row', flexWrap: 'wrap' },
  count: { alignItems: 'baseline', flexDirection: 'row', gap: spacing.xs },
  divider: { backgroundColor: colors.glassDivider, height: 20, width: 1 },
}));
