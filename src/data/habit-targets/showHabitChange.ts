import { queryClient } from '@/data/backend/queryClient';

import { getCachedHabitTargets } from './cachedHabits';
import { type HabitTarget, hasRing } from './habitMetrics';
import { habitTargetKeys } from './habitTargetKeys';
import type { HabitChange } from './habitTargetMutations';
import { useHabitHistoryStore } from './useHabitHistoryStore';

function withChange(habits: HabitTarget[], { metric, target, priority }: HabitChange): HabitTarget[] {
  if (target === undefined) return habits.filter(({ metricType }) => metricType !== metric);
  const changed = { metricType: metric, targetValue: target, priority };
  return habits.some(({ metricType }) => metricType === metric)
    ? habits.map((habit) => (habit.metricType === metric ? changed : habit))
    : [...habits, changed];
}

/** The place that a habit has. The backend gives a new one the first that is free. */
function findPriority(metric: HabitChange['metric'], loops?: HabitTarget[], all?: HabitTarget[]) {
  const present = (all ?? loops)?.find(({ metricType }) => metricType === metric);
  if (present) return present.priority ?? undefined;
  const rings = loops ?? all?.filter(({ priority }) => hasRing(priority));
  return rings && rings.length + 1;
}

/** Changes a habit on the screens of the day, until the backend tells how its habits stand. */
export function showHabitChange(day: string, change: HabitChange): void {
  const loops = getCachedHabitTargets(day, false);
  const all = getCachedHabitTargets(day, true);
  const { metric, target, priority = findPriority(metric, loops, all) } = change;
  const changed = { metric, target, priority };
  // A list that is not known stays so: with only this habit in it, the others would seem to be gone.
  if (loops)
    queryClient.setQueryData(
      habitTargetKeys.targets(day, false),
      // A fourth one among them would take the rings from Today.
      withChange(loops, changed).filter((habit) => hasRing(habit.priority)),
    );
  if (all) queryClient.setQueryData(habitTargetKeys.targets(day, true), withChange(all, changed));
  const { optimisticallyRemoveHabit, optimisticallyUpdateHabitGoal } = useHabitHistoryStore.getState();
  if (target === undefined || !hasRing(priority)) optimisticallyRemoveHabit({ day, metric });
  else optimisticallyUpdateHabitGoal({ day, metric, newGoal: target });
}
