import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { changeHabits } from '@/data/habit-targets/changeHabits';
import { type HabitTarget, hasRing, MOST_HABIT_LOOPS } from '@/data/habit-targets/habitMetrics';
import {
  selectRecommendedBy,
  selectRecommendedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useMergedHabitRecommendations } from '@/data/habit-targets/habits-config-draft/useMergedHabitRecommendations';
import { parseHabitTargets } from '@/data/habit-targets/TargetPerMetric';
import { useHabitRecommendations } from '@/data/habit-targets/useHabitRecommendations';
import { useHabits } from '@/data/habit-targets/useHabits';

import type { HabitConfigurationOperations } from './HabitConfigurationOperations';

export interface EditOptions {
  /** Beside three habit loops, a new habit can be followed without a ring. */
  allowSecondaryHabits?: boolean;
  /** A new habit never gets a ring. */
  addNewHabitAsSecondary?: boolean;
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

/** For an editor that saves to the backend. `query` has what the editor must know before it can show anything. */
export function useHabitTargetOperations(
  metric: SupportedTargetMetricType | undefined,
  options: EditOptions,
) {
  const { data, isLoadingError, isPending, refetch } = useHabits({ includeAll: true });
  const habits = data ?? NO_HABITS;
  // The editor begins at the recommended target. The usual one takes its place only where there is no answer.
  const { isPending: areTargetsAwaited } = useHabitRecommendations();
  const recommendedHabits = useHabitsConfigDraftStore(selectRecommendedHabits);
  const coach = useHabitsConfigDraftStore(selectRecommendedBy);
  const recommendations = { ...useMergedHabitRecommendations(), ...recommendedHabits };
  const configurations = parseHabitTargets(habits);
  const operations: HabitConfigurationOperations = {
    ...options,
    configurations,
    currentValue: metric && configurations[metric],
    primaryHabitsCount: countLoops(habits),
    recommendation: metric && recommendations[metric],
    recommendedBy: metric && metric in recommendedHabits ? coach : undefined,
    onRemove: () => {},
    onSave: (changed, target) =>
      changeHabits((present) => [
        { metric: changed, target, priority: getPriority(present, changed, options) },
      ]),
  };
  const query = { data, isLoadingError, isPending: isPending || areTargetsAwaited, refetch };
  return { operations, query };
}
