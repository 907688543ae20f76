import { queryClient } from '@/data/backend/queryClient';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { getTargetsForDayQuery } from './getTargetsForDayQuery';
import type { HabitTarget } from './habitMetrics';
import { habitTargetKeys } from './habitTargetKeys';
import { type HabitChange, sendHabitChange } from './habitTargetMutations';
import { refetchHabits } from './refetchHabits';
import { showHabitChange } from './showHabitChange';
import { takeBackHabits, writeHabitsInTurn } from './writeHabitsInTurn';

/** All of today's habits as the backend has them now, for a write that rests on them. */
export const readPresentHabits = (): Promise<HabitTarget[]> =>
  getTargetsForDayQuery(getTodaysDateFormatted(), true);

/** What it takes to have the habit as it was. */
function toFormer(before: readonly HabitTarget[], metric: HabitChange['metric']): HabitChange {
  const former = before.find(({ metricType }) => metricType === metric);
  return { metric, target: former?.targetValue, priority: former?.priority ?? undefined };
}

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
    const send = async (change: HabitChange) => {
      if (!isStillSignedIn()) throw new Error('The member has signed out.');
      await sendHabitChange(change);
    };
    const before = await readPresentHabits();
    const changes = plan(before);
    const begun: HabitChange[] = [];
    try {
      for (const change of changes) {
        // One whose answer is lost may have worked.
        begun.unshift(change);
        await send(change);
      }
      await andThen?.();
    } catch (error) {
      if (isStillSignedIn())
        await takeBackHabits(async () => {
          for (const { metric } of begun) await send(toFormer(before, metric));
        });
      throw error;
    }
    const today = getTodaysDateFormatted();
    await queryClient.cancelQueries({ queryKey: habitTargetKeys.targetsOfDay(today) });
    for (const change of changes) showHabitChange(today, change);
    refetchHabits();
  });
