/*
 * Gives the hooks that change a single habit their shared mutation. Before the write it stops
 * running reads, remembers both target lists and the day's progress, and shows the change. The
 * write itself goes through writeHabitsInTurn. A failure puts back what was remembered, and the
 * end of either outcome refetches the habits unless the caller declines.
 */
import { useMutation } from '@tanstack/react-query';

import { queryClient } from '@/data/backend/queryClient';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { getCachedHabitTargets } from './cachedHabits';
import type { HabitTarget } from './habitMetrics';
import { HABIT_MUTATION_KEY, habitTargetKeys } from './habitTargetKeys';
import { type HabitChange, sendHabitChange } from './habitTargetMutations';
import { refetchHabits } from './refetchHabits';
import { showHabitChange } from './showHabitChange';
import { useHabitHistoryStore } from './useHabitHistoryStore';
import { writeHabitsInTurn } from './writeHabitsInTurn';

/** A list that was not known before the write is unknown again. */
function restoreTargets(day: string, includeAll: boolean, before?: HabitTarget[]): void {
  const queryKey = habitTargetKeys.targets(day, includeAll);
  // Setting undefined as query data changes nothing, so the list shown for the change would stay.
  // A known empty list is still written back.
  if (before) queryClient.setQueryData(queryKey, before);
  else void queryClient.resetQueries({ queryKey, exact: true });
}

/** Changes one habit of today at once, writes it to the backend, and takes it back if that fails. */
export const useHabitTargetMutation = <Change extends HabitChange>() =>
  useMutation({
    mutationKey: HABIT_MUTATION_KEY,
    mutationFn: (change: Change & { skipInvalidation?: boolean }) =>
      writeHabitsInTurn(() => sendHabitChange(change)),
    onMutate: async (change) => {
      const today = getTodaysDateFormatted();
      // A read that is still under way could otherwise land after the change is shown and
      // overwrite it with the old list.
      await queryClient.cancelQueries({ queryKey: habitTargetKeys.targets(today, false) });
      await queryClient.cancelQueries({ queryKey: habitTargetKeys.targets(today, true) });
      const previousTop3 = getCachedHabitTargets(today, false);
      const previousAll = getCachedHabitTargets(today, true);
      const previousHabitProgress = useHabitHistoryStore.getState().habitProgressByDay.get(today);
      showHabitChange(today, change);
      // The day travels along, so a write that fails after midnight is taken back on the day it
      // was shown on.
      return { today, previousTop3, previousAll, previousHabitProgress };
    },
    onError: (_error, _change, before) => {
      // There is nothing to put back when onMutate itself failed.
      if (!before) return;
      restoreTargets(before.today, false, before.previousTop3);
      restoreTargets(before.today, true, before.previousAll);
      // If the day was not loaded before, this deletes its entry, and it counts as not loaded
      // again.
      useHabitHistoryStore.getState().restoreDay(before.today, before.previousHabitProgress);
    },
    onSettled: (_data, _error, { skipInvalidation }) => {
      if (!skipInvalidation) refetchHabits();
    },
  });
