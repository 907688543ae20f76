/*
 * Works out which of the member's current habits would be gone under the selection in the draft
 * store. A habit counts as kept as soon as its metric is a key of the selection, even if its
 * target differs. Until the current habits are loaded the list is empty, so nothing is reported as
 * dropped too early.
 */
import { useMemo } from 'react';

import type { TargetPerMetric } from '@/data/habit-targets/cacheUtils';
import type { HabitTarget } from '@/data/habit-targets/habitMetrics';
import {
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useHabits } from '@/data/habit-targets/useHabits';

/** The member's habit loops that have no place among the new ones. */
export const findDroppedHabits = (current: readonly HabitTarget[] = [], chosen: TargetPerMetric) =>
  current
    .filter(({ metricType }) => !(metricType in chosen))
    .map(({ metricType, targetValue }) => ({ metricType, targetValue }));

export function useDroppedHabits() {
  const { data: current } = useHabits();
  const chosen = useHabitsConfigDraftStore(selectSelectedHabits);
  return useMemo(() => findDroppedHabits(current, chosen), [chosen, current]);
}
