import { useCallback, useState } from 'react';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { parseHabitTargets } from '@/data/habit-targets/cacheUtils';
import { changeHabits } from '@/data/habit-targets/changeHabits';
import { type HabitTarget, hasRing, MOST_HABIT_LOOPS } from '@/data/habit-targets/habitMetrics';
import {
  selectRecommendedBy,
  selectRecommendedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useMergedHabitRecommendations } from '@/data/habit-targets/habits-config-draft/useMergedHabitRecommendations';
import { useHabits } from '@/data/habit-targets/useHabits';
import { useOnboardingNotCompletedGate } from '@/data/onboarding-tasks/useOnboardingNotCompletedGate';
import { useOpening } from '@/lib/hooks/useOpening';

import { HabitConfigurationBottomSheet } from './HabitConfigurationBottomSheet';

interface EditOptions {
  /** Beside three habit loops, a new habit can be followed without a ring. */
  allowSecondaryHabits?: boolean;
  /** A new habit never gets a ring. */
  addNewHabitAsSecondary?: boolean;
}

interface Recommendation {
  recommendedValue?: number;
  recommendedBy?: { name: string; title?: string };
}

const NO_HABITS: HabitTarget[] = [];
const countLoops = (habits: readonly HabitTarget[]) =>
  habits.filter(({ priority }) => hasRing(priority)).length;

/** Where a habit will stand among the member's. Nothing leaves it to the backend. */
export function getPriority(
  habits: readonly HabitTarget[],
  metric: SupportedTargetMetricType,
  { allowSecondaryHabits = true, addNewHabitAsSecondary = false }: EditOptions,
): number | undefined {
  const present = habits.find(({ metricType }) => metricType === metric);
  if (present) return present.priority ?? undefined;
  if (addNewHabitAsSecondary) {
    const last = Math.max(0, ...habits.map(({ priority }) => priority ?? 0));
    return Math.max(MOST_HABIT_LOOPS, last) + 1;
  }
  const loops = countLoops(habits);
  return allowSecondaryHabits && loops >= MOST_HABIT_LOOPS ? loops + 1 : undefined;
}

/** Lets any screen change the target of one habit, or add it. Render the sheet that it gives. */
export function useHabitEditTargetValueBottomSheet(options: EditOptions = {}) {
  const [metricType, setMetricType] = useState<SupportedTargetMetricType>();
  const [given, setGiven] = useState<Recommendation>();
  const { isOpen: isVisible, open, close } = useOpening();
  const query = useHabits({ includeAll: true });
  const { data: habits = NO_HABITS } = query;
  const recommendedHabits = useHabitsConfigDraftStore(selectRecommendedHabits);
  const coach = useHabitsConfigDraftStore(selectRecommendedBy);
  const recommendations = { ...useMergedHabitRecommendations(), ...recommendedHabits };
  const { isGated, showGateAlert } = useOnboardingNotCompletedGate();
  const configurations = parseHabitTargets(habits);
  /** Stays the same while nothing changes, so that a button of a header can hold it. */
  const openHabitConfiguration = useCallback(
    (metric: SupportedTargetMetricType, recommendation?: Recommendation) => {
      if (isGated) return showGateAlert();
      setGiven(recommendation);
      setMetricType(metric);
      open();
    },
    [isGated, open, showGateAlert],
  );
  return {
    openHabitConfiguration,
    bottomSheet: (
      <HabitConfigurationBottomSheet
        allowRemove={false}
        closeButtonId="habitEditTargetValueBottomSheet.close"
        isVisible={isVisible}
        metricType={metricType}
        onClose={close}
        onDismiss={() => {
          setMetricType(undefined);
          setGiven(undefined);
        }}
        operations={{
          ...options,
          configurations,
          currentValue: metricType && configurations[metricType],
          primaryHabitsCount: countLoops(habits),
          recommendation: given?.recommendedValue ?? (metricType && recommendations[metricType]),
          recommendedBy:
            given?.recommendedBy ?? (metricType && metricType in recommendedHabits ? coach : undefined),
          onRemove: () => {},
          async onSave(metric, target) {
            await changeHabits((present) => [
              { metric, target, priority: getPriority(present, metric, options) },
            ]);
            close();
          },
        }}
        waitFor={query}
      />
    ),
  };
}
