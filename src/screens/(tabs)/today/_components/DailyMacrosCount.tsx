import { View } from 'react-native';

import { HealthLogMachineState } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { PulsingBackgroundOverlayEffect } from '@/design-system/layout/PulsingBackgroundOverlayEffect';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';

const LARGEST_TEXT = 1.2;

const word = (count: number, one: string) => (count === 1 ? one : `${one}s`);

/** How much was logged on a day, or how much of it waits for the member's review. */
export function DailyMacrosCount({ meals }: { meals: readonly FoodLogWithFoodItems[] }) {
  const styles = createStyles(useTheme());
  const unreviewed = meals.filter(
    ({ entry }) => entry.machineState === HealthLogMachineState.Unreviewed,
  ).length;
  const items = meals.reduce((sum, meal) => sum + meal.items.length, 0);
  const mealWord = word(meals.length, 'meal');

  if (unreviewed > 0)
    return (
      <View style={[styles.line, styles.band]}>
        <PulsingBackgroundOverlayEffect fromOpacity={0.01} toOpacity={0.04} />
        <Callout maxFontSizeMultiplier={LARGEST_TEXT}>
          {`${unreviewed} of ${meals.length} ${mealWord} ${unreviewed === 1 ? 'needs' : 'need'} review`}
        </Callout>
      </View>
    );
  return (
    <View style={styles.line}>
      <Footnote color="tertiary" maxFontSizeMultiplier={LARGEST_TEXT}>
        {meals.length === 0 ? (
          'No meals'
        ) : (
          <>
            <Callout color="primary">{items}</Callout> food {word(items, 'item')} across{' '}
            <Callout color="primary">{meals.length}</Callout> {mealWord}
          </>
        )}
      </Footnote>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  line: { alignItems: 'center', justifyContent: 'center', minHeight: 36, paddingBottom: spacing.s },
  band: {
    borderTopColor: colors.glassDivider,
    borderTopWidth: 1,
    paddingTop: spacing.s,
    ...(!dark && { backgroundColor: colors.background.negative }),
  },
}));
