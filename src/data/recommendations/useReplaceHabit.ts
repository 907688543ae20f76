import { useMutation } from '@tanstack/react-query';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { changeHabits } from '@/data/habit-targets/changeHabits';
import { hasRing, WITHOUT_RING } from '@/data/habit-targets/habitMetrics';

import { priorityForAdditionalHabitTarget } from './additionalHabits';

interface Replacement {
  newMetricType: SupportedTargetMetricType;
  newTargetValue: number;
  metricTypeToReplace?: SupportedTargetMetricType | null;
}

export const replaceHabit = ({
  newMetricType: metric,
  newTargetValue: target,
  metricTypeToReplace,
}: Replacement) =>
  changeHabits((habits) => {
    const loops = habits.filter(({ priority }) => hasRing(priority));
    const place = loops.findIndex(({ metricType }) => metricType === metricTypeToReplace);
    const replaced = loops[place];
    if (!replaced)
      return [{ metric, target, priority: priorityForAdditionalHabitTarget(habits, metric) ?? undefined }];
    return [
      { metric: replaced.metricType, target: replaced.targetValue, priority: WITHOUT_RING },
      { metric, target, priority: place + 1 },
    ];
  });

/** Adds a habit, or puts it in the place of another, which is followed on without a ring. */
export const useReplaceHabit = () => useMutation({ mutationFn: replaceHabit });
