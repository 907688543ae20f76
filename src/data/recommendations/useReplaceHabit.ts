import { useMutation } from '@tanstack/react-query';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { changeHabits } from '@/data/habit-targets/changeHabits';
import { type HabitTarget, hasRing, WITHOUT_RING } from '@/data/habit-targets/habitMetrics';

import { priorityForAdditionalHabitTarget } from './additionalHabits';

interface Replacement {
  newMetricType: SupportedTargetMetricType;
  newTargetValue: number;
  metricTypeToReplace?: SupportedTargetMetricType | null;
}

/** Tells which habit has made room: none when the one to replace is no habit loop any more. */
export async function replaceHabit({
  newMetricType: metric,
  newTargetValue: target,
  metricTypeToReplace,
}: Replacement): Promise<SupportedTargetMetricType | undefined> {
  let replaced: HabitTarget | undefined;
  await changeHabits((habits) => {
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
