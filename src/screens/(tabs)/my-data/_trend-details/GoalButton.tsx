import { useHabitEditTargetValueBottomSheet } from '@/components/habits/useHabitEditTargetValueBottomSheet';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { useHabits } from '@/data/habit-targets/useHabits';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

/** Sets the member's goal for a metric, from the header of its trend. A water goal gets no ring. */
export function GoalButton({ habit }: { habit: SupportedTargetMetricType }) {
  const { data: habits } = useHabits({ date: useTodaysDateStr(), includeAll: true });
  const hasGoal = habits?.some(({ metricType }) => metricType === habit);
  const { bottomSheet, openHabitConfiguration } = useHabitEditTargetValueBottomSheet({
    addNewHabitAsSecondary: habit === 'water_intake',
  });
  // A goal that is only not loaded yet must not be set anew.
  if (!habits) return null;
  return (
    <>
      <InlineTextButton
        buttonId={hasGoal ? 'trendDetails.editCurrentHabitGoal' : 'trendDetails.setGoalForMetric'}
        label={hasGoal ? 'Edit goal' : 'Set goal'}
        maxFontSizeMultiplier={1} // as the title beside it
        onPress={() => openHabitConfiguration(habit)}
      />
      {bottomSheet}
    </>
  );
}
