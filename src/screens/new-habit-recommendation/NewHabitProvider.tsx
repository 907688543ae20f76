import { useRoute } from '@react-navigation/native';
import { type ReactNode, useMemo, useState } from 'react';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { isAvailableTarget, RECOMMENDED_TARGET_MAPPING } from '@/data/habit-targets/habitMetrics';
import { useHabits } from '@/data/habit-targets/useHabits';
import { isHabitLoop } from '@/data/recommendations/additionalHabits';
import { getOfferedTarget } from '@/data/recommendations/getOfferedTarget';
import type { RouteOf } from '@/navigation/core/routes';

import { NewHabitContext } from './_data/newHabitContext';

const readMetric = (text?: string): SupportedTargetMetricType | undefined =>
  text && isAvailableTarget(text) ? text : undefined;

/** Holds the recommended habit and what the member decides about it, as long as the window is open. */
export function NewHabitProvider({ children }: { children: ReactNode }) {
  const { params } = useRoute<RouteOf<'NewHabitRecommendationFlow'>>();
  const newMetricType = readMetric(params?.newMetricType);
  const [replaced, setReplaced] = useState(() => readMetric(params?.replacesMetricType));
  const { data: habits } = useHabits({ includeAll: true });
  const [chosen, setTarget] = useState<number>();
  // A link writes it as a text.
  const recommended =
    Number(params?.recommendedValue) || (newMetricType ? RECOMMENDED_TARGET_MAPPING[newMetricType] : 0);
  const target = chosen ?? getOfferedTarget(habits, newMetricType ?? '', recommended);
  // As it was when the window opened: at its end the new habit has one.
  const [hasRing, setHasRing] = useState<boolean>();
  if (hasRing === undefined && habits) setHasRing(isHabitLoop(habits, newMetricType));
  const habit = useMemo(
    () => ({
      newMetricType,
      target,
      setTarget,
      isHabitLoop: !!hasRing,
      replaced: hasRing ? undefined : replaced,
      setReplaced,
    }),
    [hasRing, newMetricType, replaced, setReplaced, setTarget, target],
  );
  return <NewHabitContext value={habit}>{children}</NewHabitContext>;
}
