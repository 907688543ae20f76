import { type HabitTarget, hasRing } from '../habitMetrics';
import type { TargetPerMetric } from '../TargetPerMetric';
import type { HabitsConfigDraft } from './store';

type Habits = readonly HabitTarget[];

const isLoop = ({ priority }: HabitTarget) => hasRing(priority);
const findFormerHabits = (habits: Habits, targets: TargetPerMetric) =>
  habits.filter(({ metricType }) => !(metricType in targets));

/** The habits that lose their ring to the new ones. */
export const findFormerLoops = (habits: Habits, targets: TargetPerMetric) =>
  findFormerHabits(habits, targets).filter(isLoop);

/**
 * What becomes of the habits that have no place among the new loops. They go on without a ring. Only a loop can end, and
 * only when the member was asked whether to keep it and left it out: one that she has from another phone since goes on.
 */
export function sortFormerHabits(
  habits: Habits,
  {
    targets,
    secondaryHabits,
    offeredAsSecondary,
  }: Pick<HabitsConfigDraft, 'targets' | 'secondaryHabits' | 'offeredAsSecondary'>,
) {
  const former = findFormerHabits(habits, targets);
  const isKept = (habit: HabitTarget) =>
    !isLoop(habit) ||
    !secondaryHabits ||
    offeredAsSecondary?.includes(habit.metricType) === false ||
    secondaryHabits.some(({ metricType }) => metricType === habit.metricType);
  return { kept: former.filter(isKept), ended: former.filter((habit) => !isKept(habit)) };
}
