/*
 * Takes a habit away by its metric alone, through the shared mutation.
 */
import type { HabitChange } from './habitTargetMutations';
import { useHabitTargetMutation } from './useHabitTargetMutation';

export const useRemoveHabit = () => useHabitTargetMutation<Pick<HabitChange, 'metric'>>();
