import { queryClient } from '@/data/backend/queryClient';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import type { HabitTarget } from './habitMetrics';
import { habitTargetKeys } from './habitTargetKeys';
import { type HabitChange, sendHabitChange } from './habitTargetMutations';
import { readPresentHabits } from './readPresentHabits';
import { refetchHabits } from './refetchHabits';
import { showHabitChange } from './showHabitChange';
import { forgetUnfinishedHabits, keepUnfinishedHabits } from './unfinishedHabits';
import { takeBackHabits, writeHabitsInTurn } from './writeHabitsInTurn';

/**
 * Changes several habits, all or none: when a write fails, those before it are taken back. The backend takes one habit at
 * a time, so `plan` puts what adds before what takes away; it gets all habits as they are now. The screens show the old
 * habits until the new ones stand. `andThen` writes what the new ones do not hold without.
 */
export const changeHabits = (
  plan: (habits: readonly HabitTarget[]) => readonly HabitChange[],
  andThen?: () => Promise<unknown>,
): Promise<void> =>
  writeHabitsInTurn(async () => {
    const isStillSignedIn = watchSignOut();
    const before = await readPresentHabits();
    const changes = plan(before);
    const checkMember = () => {
      if (!isStillSignedIn()) throw new Error('The member has signed out.');
    };
    checkMember();
    keepUnfinishedHabits(before, changes, !!andThen);
    try {
      for (const change of changes) {
        checkMember();
        await sendHabitChange(change);
      }
      await andThen?.();
    } catch (error) {
      if (isStillSignedIn()) await takeBackHabits();
      throw error;
    }
    checkMember();
    forgetUnfinishedHabits();
    const today = getTodaysDateFormatted();
    await queryClient.cancelQueries({ queryKey: habitTargetKeys.targetsOfDay(today) });
    for (const change of changes) showHabitChange(today, change);
    refetchHabits();
  });
