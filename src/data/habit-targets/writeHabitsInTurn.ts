import { watchSignOut } from '@/lib/auth/watchSignOut';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { inTurn } from '@/lib/inTurn';
import { registerMemberData } from '@/lib/memberData';
import { delay } from '@/lib/promiseHelper';

import { HABIT_MUTATION_KEY } from './habitTargetKeys';
import { refetchHabits } from './refetchHabits';

type Work = () => Promise<void>;

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 10 * 60_000;

/** Gives the member the habits of before a change that could be neither finished nor taken back. */
let unfinished: Work | undefined;
registerMemberData('unfinishedHabits', () => (unfinished = undefined));

async function finishTakingBack(): Promise<void> {
  if (!unfinished) return;
  await unfinished();
  unfinished = undefined;
  refetchHabits();
}

/** Whatever writes habits waits here for its turn, and begins from a whole set. */
export const writeHabitsInTurn = <R>(write: () => Promise<R>): Promise<R> =>
  inTurn(HABIT_MUTATION_KEY.join(), async () => {
    await finishTakingBack();
    return write();
  });

/** Goes on trying, with longer and longer pauses, as a member may be without a network for a while. */
async function takeBackLater(): Promise<void> {
  const isStillSignedIn = watchSignOut();
  for (let pause = FIRST_PAUSE_MS; pause < LONGEST_PAUSE_MS; pause *= 2) {
    await delay(pause);
    if (!unfinished || !isStillSignedIn()) return;
    await writeHabitsInTurn(async () => {}).catch(() => undefined);
  }
}

/** For a write that fails half-way, within its turn. When it cannot be taken back now, that is done before anything else. */
export async function takeBackHabits(takeBack: Work): Promise<void> {
  unfinished = takeBack;
  try {
    await finishTakingBack();
  } catch (error) {
    sendErrorReport(error, 'takeBackHabits');
    void takeBackLater();
  }
}
