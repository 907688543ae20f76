/*
 * Shows the day's total in large type, in one of two layouts. Without a goal there is an icon and
 * a hint to set one; with a goal the total stands in a progress ring, above the goal and what is
 * still missing. Both layouts share the same texts and the same spoken sentence, and all amounts
 * pass through formatWater so that they read alike.
 */
import { View } from 'react-native';

import { Ring } from '@/components/habits/rings/Ring';
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import {
  componentsToFlatString,
  getValueComponents,
  ValueComponentContext,
} from '@/data/habit-targets/valueComponents';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import { formatDate } from '@/lib/dateHelper/formatDate';

/**
 * Size of the ring and also of the box around it, so the two must change together.
 */
export const RING = 180;

/** "16.9 oz" */
export const formatWater = (ounces: number): string =>
  componentsToFlatString(
    getValueComponents(ounces, 'water_intake', { context: ValueComponentContext.GENERIC_METRIC_VALUE }),
  );

interface WaterHeroProps {
  /** In fluid ounces, as the goal. */
  total: number;
  /**
   * Undefined means that no goal is set; 0 is a goal and gets the ring.
   */
  goal?: number;
  date: Date;
  isCurrentDay: boolean;
}

/** The day's total, and how far it is to the goal. */
export function WaterHero({ total, goal, date, isCurrentDay }: WaterHeroProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Used as the accessibility label, so that the amount and the day are read as one sentence, such
  // as "16.9 oz consumed today". The layout with a goal adds the goal to it.
  const drunk = `${formatWater(total)} consumed ${isCurrentDay ? 'today' : `on ${formatDate(date, 'MMMM d')}`}`;
  const texts = (
    <>
      <LargeTitle maxFontSizeMultiplier={1.2}>{formatWater(total)}</LargeTitle>
      <Callout color="secondary">{isCurrentDay ? 'today' : formatDate(date, 'MMM d')}</Callout>
    </>
  );
  if (goal === undefined)
    return (
      <View style={styles.hero}>
        <EntryIcon size="large" type="WATER_INTAKE" />
        <View accessible accessibilityLabel={drunk} style={styles.texts}>
          {texts}
        </View>
        <Callout color="secondary" style={styles.advice}>
          Set a water goal to track your daily progress here.
        </Callout>
      </View>
    );
  // What is missing reads "0.1 oz" at the least.
  const remaining = total < goal ? Math.max(0.1, goal - total) : 0;
  // With 63.96 of 64 the difference is 0.04, which is raised to 0.1 so that the line does not
  // claim that nothing is missing. At 64 or above, remaining is 0 and the goal counts as reached.
  // The ring's progress is not capped here: 80 of 64 passes 1.25. A goal of 0 passes 0, which
  // avoids dividing by zero.
  return (
    <View style={styles.hero}>
      <View accessible accessibilityLabel={`${drunk} of ${formatWater(goal)} daily goal`} style={styles.ring}>
        <Ring
          progress={goal ? total / goal : 0}
          ringColors={theme.colors.ringColors.water_intake}
          size={RING}
          strokeWidth={14}
        />
        {texts}
      </View>
      <Headline>{`Daily goal: ${formatWater(goal)}`}</Headline>
      <Callout color="secondary">
        {remaining > 0 ? `${formatWater(remaining)} to go` : 'Daily goal reached'}
      </Callout>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  hero: { alignItems: 'center', gap: spacing.s, paddingVertical: spacing.l },
  texts: { alignItems: 'center' },
  advice: { textAlign: 'center' },
  ring: {
    alignItems: 'center',
    height: RING,
    justifyContent: 'center',
    marginBottom: spacing.s,
    width: RING,
  },
}));
