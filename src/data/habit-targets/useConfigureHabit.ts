import type { HabitChange } from './habitTargetMutations';
import { useHabitTargetMutation } from './useHabitTargetMutation';

/** Sets the target of a habit, and adds the habit if the member does not have it yet. */
export const useConfigureHabit = () => useHabitTargetMutation<HabitChange & { target: number }>();
