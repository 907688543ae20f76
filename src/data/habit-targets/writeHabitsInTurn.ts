import { watchSignOut } from '@/lib/auth/watchSignOut';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { inTurn } from '@/lib/inTurn';
import { delay, withTimeout } from '@/lib/promiseHelper';

import { HABIT_MUTATION_KEY } from './habitTargetKeys';
import { refetchHabits } from './refetchHabits';
import {
  callHabitsFailed,
  getArrivalTime,
  hasUnfinishedHabits,
  takeBackUnfinishedHabits,
} from './unfinishedHabits';

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 10 * 60_000;

async function finishTakingBack(): Promise<void> {
  if (!hasUnfinishedHabits()) return;
  await takeBackUnfinishedHabits();
  refetchHabits();
}

/** Whatever writes habits waits here for its turn, and begins from a whole set. */
export const writeHabitsInTurn = <R>(write: () => Promise<R>): Promise<R> =>
  inTurn(HABIT_MUTATION_KEY.join(), async () => {
    await finishTakingBack();
    return write();
  });

const takeBackInTurn = () => writeHabitsInTurn(async () => {});

/** Goes on trying, with longer and longer pauses, as a member may be without a network for a while. */
async function takeBackLater(): Promise<void> {
  const isStillSignedIn = watchSignOut();
  for (let pause = FIRST_PAUSE_MS; pause < LONGEST_PAUSE_MS; pause *= 2) {
    await delay(pause);
    if (!hasUnfinishedHabits() || !isStillSignedIn()) return;
    await takeBackInTurn().catch(() => undefined);
  }
}

function goOnLater(error: unknown): void {
  sendErrorReport(error, 'takeBackHabits');
  void takeBackLater();
}

/** For a write that fails half-way, within its turn. When it cannot be taken back now, that is done before anything else. */
export async function takeBackHabits(): Promise<void> {
  callHabitsFailed();
  await finishTakingBack().catch(goOnLater);
}

/** For the start of the app: it may have been closed during a write. */
export async function takeBackHabitsOfLastRun(): Promise<void> {
  if (!hasUnfinishedHabits()) return;
  const isStillSignedIn = watchSignOut();
  await delay(getArrivalTime());
  if (hasUnfinishedHabits() && isStillSignedIn()) await takeBackInTurn().catch(goOnLater);
}

const LONGEST_WAIT_MS = 10_000;

/** Gives the habits that are being written some seconds, and tells whether they are whole. */
export const finishHabits = (): Promise<boolean> =>
  withTimeout(takeBackInTurn(), LONGEST_WAIT_MS, 'No answer').then(
    () => true,
    () => false,
  );
