/*
 * Adds a titled section of cards below the rings for goals that have none. The attainments come
 * from useOtherGoals, while useHabits is asked for the same date only to learn of a failed load
 * and to offer another try.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { useHabits } from '@/data/habit-targets/useHabits';
import { useOtherGoals } from '@/data/habit-targets/useOtherGoals';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

import { DashboardTargetCards } from './DashboardHabitCards';

/** The habits of a "yyyy-MM-dd" day that are followed without a ring. */
export const OtherGoalCards = memo(function OtherGoalCards({ date }: { date: string }) {
  const styles = createStyles(useTheme());
  const attainments = useOtherGoals(date);
  const { isLoadingError, refetch } = useHabits({ date, includeAll: true });
  // Comes before the test for an empty list: the other way round, a failed load that leaves no
  // attainments would show nothing at all, and no way to retry.
  if (isLoadingError)
    return <LoadFailure failure="Your other goals could not be loaded" isSmall refetch={refetch} />;
  // Takes the heading away too, so that it never stands over an empty section.
  if (!attainments.length) return null;
  return (
    <View style={styles.section}>
      <Subhead accessibilityRole="header" style={styles.title}>
        Other Goals
      </Subhead>
      <DashboardTargetCards attainments={attainments} date={date} />
    </View>
  );
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { marginTop: spacing.l },
  title: { marginBottom: spacing.s },
}));
