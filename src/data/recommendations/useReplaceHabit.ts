import { useMutation } from '@tanstack/react-query';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { changeHabits } from '@/data/habit-targets/changeHabits';
import { type HabitTarget, hasRing, WITHOUT_RING } from '@/data/habit-targets/habitMetrics';

import { isHabitLoop, priorityForAdditionalHabitTarget } from './additionalHabits';
import { getOfferedTarget } from './getOfferedTarget';

interface Replacement {
  newMetricType: SupportedTargetMetricType;
  newTargetValue: number;
  metricTypeToReplace?: SupportedTargetMetricType | null;
  /** The target is a recommended one, which takes no better one away: that of `getOfferedTarget` is written. */
  keepsBetterTarget?: boolean;
}

/**
 * Tells which habit has made room: none when the one to replace is no habit loop any more, or when the other one has a
 * ring itself. Then only its target changes.
 */
export async function replaceHabit({
  newMetricType: metric,
  newTargetValue,
  metricTypeToReplace,
  keepsBetterTarget = false,
}: Replacement): Promise<SupportedTargetMetricType | undefined> {
  let replaced: HabitTarget | undefined;
  await changeHabits((habits) => {
    const target = keepsBetterTarget ? getOfferedTarget(habits, metric, newTargetValue) : newTargetValue;
    if (isHabitLoop(habits, metric)) return [{ metric, target }];
    const loops = habits.filter(({ priority }) => hasRing(priority));
    const place = loops.findIndex(({ metricType }) => metricType === metricTypeToReplace);
    replaced = loops[place];
    if (!replaced)
      return [{ metric, target, priority: priorityForAdditionalHabitTarget(habits, metric) ?? undefined }];
    return [
      { metric: replaced.metricType, target: replaced.targetValue, priority: WITHOUT_RING },
      { metric, target, priority: place + 1 },
    ];
  });
  return replaced?.metricType;
}

/** Adds a habit, or puts it in the place of another, which is followed on without a ring. */
export const useReplaceHabit = () => useMutation({ mutationFn: replaceHabit });
