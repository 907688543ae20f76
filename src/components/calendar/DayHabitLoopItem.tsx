/*
 * Draws one day with the rings of its habits and, in the month, the lengths of its streaks below.
 * Progress and streaks come from hooks that are asked by day, each in the small component that
 * needs it, while DayCell sets out label, circle and counters. During onboarding the day is dimmed
 * and shows empty rings without asking for progress.
 */
import { View } from 'react-native';

import { getHabitMetricPrimaryColor } from '@/components/habits/getHabitMetricPrimaryColor';
import { useHabitProgressForDay, useStreakCountsForDay } from '@/data/habit-targets/habitHistoryHooks';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2Strong } from '@/design-system/typography/Caption2Strong';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { DayCell, type DayCellProps } from './DayCell';
import { DAY_ITEM_SIZE } from './dayItemSizes';
import { EmptyRings, HabitDayRings, HabitLoopSkeleton } from './HabitDayRings';
import { RingIndicators } from './RingIndicators';

/**
 * Serves as both the row's height and the line height of the counts. The row keeps this height
 * even when the day has no streaks or they are not there yet, so the weeks of the month stay
 * equally tall.
 */
const ROW_HEIGHT = 13;

/** The lengths of the streaks that end on the day, each in its habit's colour. */
function StreakCounters({ day }: { day: string }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const counts = useStreakCountsForDay(day);
  return (
    <View style={styles.counters}>
      {[...(counts ?? [])].map(([metric, count]) => (
        <Caption2Strong
          allowFontScaling={false}
          color={getHabitMetricPrimaryColor(metric, theme)}
          key={metric}
          style={styles.count}>
          {count}
        </Caption2Strong>
      ))}
    </View>
  );
}

/**
 * The order of the checks matters. A day to come gets empty rings at once, whatever the hook
 * gives. For today and earlier, a missing list shows the skeleton, while an empty list means there
 * are no habits to draw. The hook stands above the first return because React needs the same hooks
 * at every render.
 */
function Rings({ day }: { day: string }) {
  const habits = useHabitProgressForDay(day);
  if (day > getTodaysDateFormatted()) return <EmptyRings />;
  if (!habits) return <HabitLoopSkeleton />;
  return habits.length ? <HabitDayRings habits={habits} /> : <EmptyRings />;
}

/** A day with its habits. Lines join the days of a streak. */
export function DayHabitLoopItem({
  item: { day },
  variant = 'dark',
  isOnboardingGated = false,
  ...cell
}: DayCellProps & { isOnboardingGated?: boolean }) {
  // The lines come before the disc so that it covers them. While gated, neither the lines nor
  // Rings are mounted, so their hooks do not run. The counters are handed over in any case, but
  // DayCell shows them only under a day of the month.
  const styles = createStyles(useTheme());
  return (
    <DayCell {...cell} day={day} isDimmed={isOnboardingGated} streaks={<StreakCounters day={day} />}>
      {!isOnboardingGated && <RingIndicators day={day} />}
      <View style={[styles.disc, styles[variant]]}>
        <View style={[styles.disc, variant === 'dark' ? styles.onSheet : styles.onScreen]}>
          {isOnboardingGated ? <EmptyRings /> : <Rings day={day} />}
        </View>
      </View>
    </DayCell>
  );
}

/**
 * The outer disc finds its ground through styles[variant], so the names dark and light must stay
 * the same as the variants of DayCell.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  disc: { borderRadius: DAY_ITEM_SIZE / 2, height: DAY_ITEM_SIZE, width: DAY_ITEM_SIZE },
  // The disc hides the lines in the middle; its tint can be translucent.
  dark: { backgroundColor: colors.background.secondary },
  light: { backgroundColor: colors.background.primary },
  onSheet: { backgroundColor: colors.background.tertiary },
  onScreen: { backgroundColor: colors.background.glass },
  counters: {
    flexDirection: 'row',
    gap: spacing.xxs,
    height: ROW_HEIGHT,
    justifyContent: 'center',
    marginTop: 2,
  },
  count: { lineHeight: ROW_HEIGHT },
}));
