/*
 * Shows a link to the habit loops introduction when the given habits include a limit and the
 * introduction is not marked as seen. It only reads that mark and does not set it on a press.
 */
import { useNavigation } from '@react-navigation/native';

import { createMinimalHabitLoopsContext } from '@/data/habit-targets/habitLoopsContext';
import { isLimitTarget } from '@/data/habit-targets/habitMetrics';
import type { HabitTargetValue } from '@/data/habit-targets/listTargets';
import { useUserValue } from '@/data/user/useUserValue';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';

/** A habit with a limit fills its ring the other way round. Who has not read about that is offered to. */
export function HabitLoopsIntroOffer({ habits }: { habits: readonly HabitTargetValue[] }) {
  const { navigate } = useNavigation();
  const [display] = useUserValue('habit_loops_onboarding_display', { habit_loops_onboarding_seen: false });
  // One limit habit is enough. An empty list gives false, so nothing is offered.
  const hasLimit = habits.some(({ metricType }) => isLimitTarget(metricType));
  if (!hasLimit || display.habit_loops_onboarding_seen) return null;
  // The given habits go along as context, so the introduction can refer to them.
  return (
    <InlineTextButton
      buttonId="programReview.habitLoopsIntro"
      label="See how habit loops with a limit work"
      onPress={() =>
        navigate('HabitLoopsOnboarding', {
          debugMode: false,
          habitContext: createMinimalHabitLoopsContext(habits),
        })
      }
    />
  );
}
