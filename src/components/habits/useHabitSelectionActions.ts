/*
 * Gives a habit picker its handlers for adding a habit at the target its ring state holds and for
 * removing one, and tells whether the loop limit is reached. Adding calls setHabit at once.
 * Removing asks in an alert first, and only its destructive button reaches removeHabit, through a
 * ref.
 */
import { useEffect, useRef } from 'react';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { isAvailableTarget, MOST_HABIT_LOOPS } from '@/data/habit-targets/habitMetrics';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import type { TargetPerMetric } from '@/data/habit-targets/TargetPerMetric';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { alert } from '@/platform/alert';

import type { HabitRingStates } from './useHabitRingStates';

type Metric = SupportedTargetMetricType;

interface HabitChoice {
  configurations?: TargetPerMetric;
  setHabit: (metric: Metric, target: number) => void;
  removeHabit: (metric: Metric) => void;
}

/** What a member can do with the cards of a habit picker. */
export function useHabitSelectionActions(
  ringStates: HabitRingStates,
  { configurations = {}, setHabit, removeHabit }: HabitChoice,
) {
  // The question can stay open while the choice behind it changes.
  const latestRemove = useRef(removeHabit);
  // Without a dependency list this runs after every render, so a confirmed alert calls the newest
  // removeHabit and not the one from the render that opened it.
  useEffect(() => {
    latestRemove.current = removeHabit;
  });
  return {
    hasMaxHabits: Object.keys(configurations).length >= MOST_HABIT_LOOPS,
    onConfigureWithRecommendation(metric: Metric) {
      const target = ringStates[metric]?.targetValue;
      // A missing ring state, a missing target and a target of 0 all end here, before the event is
      // sent.
      if (!isAvailableTarget(metric) || !target) return;
      posthogCapture('Targets - Target Added', { metricType: metric });
      setHabit(metric, target);
    },
    onDeselectHabit(metric: Metric) {
      if (!isAvailableTarget(metric)) return;
      const remove = () => {
        posthogCapture('Targets - Target Removed', { metricType: metric });
        latestRemove.current(metric);
      };
      alert(`Remove ${METRIC_NAME_MAPPING[metric]}?`, 'Your custom goal will be reset.', [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Remove', style: 'destructive', onPress: remove },
      ]);
    },
  };
}
