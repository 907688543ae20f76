import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { registerMemberData } from '@/lib/memberData';
import { AppStorage } from '@/lib/storage/AppStorage';

import type { HabitTarget } from './habitMetrics';
import { type HabitChange, isChanged, sendHabitChange } from './habitTargetMutations';
import { readPresentHabits } from './readPresentHabits';

const KEY = 'unfinishedHabits';

/** A change of several habits from its first write on, so that it can be taken back even if the app is closed meanwhile. */
interface UnfinishedHabits {
  changes: { from: HabitChange; to: HabitChange }[];
  /** The member was told that it failed, or the habits are not all that it writes. */
  mustGoBack: boolean;
}

const write = (unfinished: UnfinishedHabits) => AppStorage.setString(KEY, JSON.stringify(unfinished));

function read(): UnfinishedHabits | undefined {
  const text = AppStorage.getString(KEY);
  try {
    return text ? JSON.parse(text) : undefined;
  } catch (error) {
    sendErrorReport(error, 'unfinishedHabits');
    return undefined;
  }
}

export const hasUnfinishedHabits = (): boolean => AppStorage.hasKey(KEY);
export const forgetUnfinishedHabits = (): void => AppStorage.removeItem(KEY);
registerMemberData('unfinishedHabits', forgetUnfinishedHabits);

const find = (habits: readonly HabitTarget[], metric: HabitChange['metric']) =>
  habits.find(({ metricType }) => metricType === metric);

export function keepUnfinishedHabits(
  before: readonly HabitTarget[],
  changes: readonly HabitChange[],
  mustGoBack: boolean,
): void {
  const toFormer = ({ metric }: HabitChange): HabitChange => {
    const former = find(before, metric);
    return { metric, target: former?.targetValue, priority: former?.priority ?? undefined };
  };
  write({ changes: changes.map((to) => ({ from: toFormer(to), to })), mustGoBack });
}

export function markHabitsAsFailed(): void {
  const unfinished = read();
  if (unfinished) write({ ...unfinished, mustGoBack: true });
}

/** What is refused now is refused next time, too, and no habit could be changed until it has gone back. */
function goOnIfRefused(error: unknown): void {
  if (mayHaveWorked(error)) throw error;
  sendErrorReport(error, 'unfinishedHabits');
}

/**
 * Gives the member the habits of before a change that was cut half-way. What was changed again since then stays, and so
 * does a change that is whole, unless she was told otherwise.
 */
export async function takeBackUnfinishedHabits(): Promise<void> {
  const unfinished = read();
  if (unfinished) {
    const isStillSignedIn = watchSignOut();
    const habits = await readPresentHabits();
    const standing = unfinished.changes.filter(({ to }) => isChanged(habits, to));
    const isWhole = standing.length === unfinished.changes.length;
    for (const { from } of isWhole && !unfinished.mustGoBack ? [] : standing.toReversed()) {
      if (!isStillSignedIn()) throw new Error('The member has signed out.');
      await sendHabitChange(from).catch(goOnIfRefused);
    }
    if (!isStillSignedIn()) return;
  }
  forgetUnfinishedHabits();
}
