import { memo } from 'react';
import { View } from 'react-native';

import { useOtherGoals } from '@/data/habit-targets/useOtherGoals';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

import { DashboardTargetCards } from './DashboardHabitCards';

/** The habits of a "yyyy-MM-dd" day that are followed without a ring. */
export const OtherGoalCards = memo(function OtherGoalCards({ date }: { date: string }) {
  const styles = createStyles(useTheme());
  const attainments = useOtherGoals(date);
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
  title: { marginBottom: spacing.s, marginLeft: spacing.s },
}));
