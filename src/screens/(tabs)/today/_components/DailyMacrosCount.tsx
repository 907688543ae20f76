/*
 * Sums up a day's meals in one line under the macros. Meals still unreviewed take precedence: a
 * single one replaces the usual count of meals and items with a pulsing notice. The skeleton
 * shares the line's style, so the card keeps its room while loading.
 */
import { View } from 'react-native';

import { MealCount } from '@/components/food/MealCount';
import { HealthLogMachineState } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { PulsingBackgroundOverlayEffect } from '@/design-system/layout/PulsingBackgroundOverlayEffect';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { countOf } from '@/lib/plural';

const LARGEST_TEXT = 1.2;

/** How much was logged on a day, or how much of it waits for the member's review. */
export function DailyMacrosCount({ meals }: { meals: readonly FoodLogWithFoodItems[] }) {
  const styles = createStyles(useTheme());
  // Counts meals, not the items in them. The verb below follows this number and not the total: 1
  // of 3 "needs" review, 2 of 3 "need" it.
  const unreviewed = meals.filter(
    ({ entry }) => entry.machineState === HealthLogMachineState.Unreviewed,
  ).length;
  const items = meals.reduce((sum, meal) => sum + meal.items.length, 0);

  if (unreviewed > 0)
    return (
      <View style={[styles.line, styles.band]}>
        <PulsingBackgroundOverlayEffect fromOpacity={0.01} toOpacity={0.04} />
        <Callout maxFontSizeMultiplier={LARGEST_TEXT}>
          {`${unreviewed} of ${countOf(meals.length, 'meal')} ${unreviewed === 1 ? 'needs' : 'need'} review`}
        </Callout>
      </View>
    );
  // Also reached with no meals at all, where both counts are 0 and whenNone supplies the text.
  return (
    <View style={styles.line}>
      <MealCount items={items} meals={meals.length} whenNone="No meals" />
    </View>
  );
}

export const DailyMacrosCountSkeleton = () => (
  <View style={createStyles(useTheme()).line}>
    <Skeleton height={16} radius={4} width={140} />
  </View>
);

/**
 * The band adds its divider and top padding to the line in both themes, but a background colour
 * only in the light one.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  line: { alignItems: 'center', justifyContent: 'center', minHeight: 36, paddingBottom: spacing.s },
  band: {
    borderTopColor: colors.glassDivider,
    borderTopWidth: 1,
    paddingTop: spacing.s,
    ...(!dark && { backgroundColor: colors.background.negative }),
  },
}));
