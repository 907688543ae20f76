import { memo, useMemo } from 'react';
import { View } from 'react-native';

import { useValuesForMetrics } from '@/data/day-metrics/useValuesForMetrics';
import { getOtherGoalAttainments } from '@/data/habit-targets/getOtherGoalAttainments';
import { useHabitProgressForDay } from '@/data/habit-targets/habitHistoryHooks';
import { isWeeklyTarget } from '@/data/habit-targets/habitMetrics';
import { useHabits } from '@/data/habit-targets/useHabits';
import { useWeeklyGoalProgressForDay } from '@/data/habit-targets/weeklyGoalProgress';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

import { DashboardTargetCards } from './DashboardHabitCards';

/** The habits of a "yyyy-MM-dd" day that are followed without a ring. */
export const OtherGoalCards = memo(function OtherGoalCards({ date }: { date: string }) {
  const styles = createStyles(useTheme());
  const rings = useHabitProgressForDay(date);
  const { data: targets, isLoading, isError } = useHabits({ date, includeAll: true });
  const others = useMemo(
    () => (targets ?? []).filter(({ metricType }) => !rings?.some(({ metric }) => metric === metricType)),
    [targets, rings],
  );
  const metrics = useMemo(() => others.map(({ metricType }) => metricType), [others]);
  const valuesOfDay = useValuesForMetrics(metrics, date);
  const { data: valuesOfWeek } = useWeeklyGoalProgressForDay(date, metrics.some(isWeeklyTarget));
  const attainments = useMemo(
    () => getOtherGoalAttainments(others, rings, valuesOfDay, valuesOfWeek),
    [others, rings, valuesOfDay, valuesOfWeek],
  );
  if (isLoading || isError || !attainments.length) return null;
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
