import { BackendError } from '@/data/backend/BackendError';
import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { registerMemberData } from '@/lib/memberData';
import { AppStorage } from '@/lib/storage/AppStorage';

import { type HabitTarget, hasRing, MOST_HABIT_LOOPS } from './habitMetrics';
import { type HabitChange, isChanged, sendHabitChange } from './habitTargetMutations';
import { readPresentHabits } from './readPresentHabits';

const KEY = 'unfinishedHabits';

/** A change of several habits from its first write on, so that it can be taken back even if the app is closed meanwhile. */
interface UnfinishedHabits {
  changes: { from: HabitChange; to: HabitChange }[];
  /** The habits are not all that it writes. */
  hasMore?: boolean;
  /** In epoch milliseconds. Earlier versions of the app noted neither this nor the count. */
  begunAt?: number;
  /** How many habits had a ring before. */
  loopCount?: number;
}

/** The member was told that the change failed. After a new start she knows only what she sees, and what is whole stands. */
let isCalledFailed = false;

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
export function forgetUnfinishedHabits(): void {
  isCalledFailed = false;
  AppStorage.removeItem(KEY);
}
registerMemberData('unfinishedHabits', forgetUnfinishedHabits);

const find = (habits: readonly HabitTarget[], metric: HabitChange['metric']) =>
  habits.find(({ metricType }) => metricType === metric);

const countLoops = (habits: readonly HabitTarget[]) =>
  habits.filter(({ priority }) => hasRing(priority)).length;

export function keepUnfinishedHabits(
  before: readonly HabitTarget[],
  changes: readonly HabitChange[],
  hasMore: boolean,
): void {
  const toFormer = ({ metric }: HabitChange): HabitChange => {
    const former = find(before, metric);
    return { metric, target: former?.targetValue, priority: former?.priority ?? undefined };
  };
  isCalledFailed = false;
  write({
    changes: changes.map((to) => ({ from: toFormer(to), to })),
    hasMore,
    begunAt: Date.now(),
    loopCount: countLoops(before),
  });
}

export function callHabitsFailed(): void {
  isCalledFailed = true;
}

const getAge = ({ begunAt }: UnfinishedHabits): number =>
  begunAt === undefined ? Infinity : Math.abs(Date.now() - begunAt); // the phone's clock may have been set back

const LONGEST_ARRIVAL_MS = 15_000;

/** How long a request of the closed app can still be on its way, and change habits behind whoever takes them back. */
export function getArrivalTime(): number {
  const unfinished = read();
  return unfinished ? Math.max(0, LONGEST_ARRIVAL_MS - getAge(unfinished)) : 0;
}

const LONGEST_TRIAL_MS = 60 * 60_000;

/**
 * No habit can be changed until those of before are back. What is refused now is refused next time, too, and a backend
 * that breaks down over one of them for so long does not mend. Without an answer nothing is known.
 */
function goOnWithout(unfinished: UnfinishedHabits, error: unknown): void {
  const isAnswered = error instanceof BackendError && !!error.response;
  const isGivenUp = isAnswered && getAge(unfinished) > LONGEST_TRIAL_MS;
  if (mayHaveWorked(error) && !isGivenUp) throw error;
  sendErrorReport(error, 'unfinishedHabits');
}

/** What is to be written so that the member has the habits of before. */
function planWayBack(
  habits: readonly HabitTarget[],
  { changes, hasMore, loopCount = MOST_HABIT_LOOPS }: UnfinishedHabits,
): HabitChange[] {
  const standing = changes.filter(({ to }) => isChanged(habits, to));
  if (standing.length === changes.length && !hasMore && !isCalledFailed) return [];
  const back = standing.map(({ from }) => from).toReversed();
  const others = habits.filter(({ metricType }) => !back.some(({ metric }) => metric === metricType));
  const returning = back.filter(({ target, priority }) => target !== undefined && hasRing(priority));
  // With more or fewer rings than before, another phone has completed the change in its own way, or chosen anew.
  return countLoops(others) + returning.length === loopCount ? back : [];
}

/**
 * Gives the member the habits of before a change that was cut half-way. What was changed again since then stays, and so
 * does a change that is whole, unless she was told otherwise.
 */
export async function takeBackUnfinishedHabits(): Promise<void> {
  const unfinished = read();
  if (unfinished) {
    const isStillSignedIn = watchSignOut();
    for (const change of planWayBack(await readPresentHabits(), unfinished)) {
      if (!isStillSignedIn()) throw new Error('The member has signed out.');
      await sendHabitChange(change).catch((error) => goOnWithout(unfinished, error));
    }
    if (!isStillSignedIn()) return;
  }
  forgetUnfinishedHabits();
}
