import { useCallback } from 'react';

import { finishHabits } from '@/data/habit-targets/writeHabitsInTurn';
import { cancelAllLocalNotifications } from '@/data/notifications/localNotifications';
import { unregisterCurrentToken } from '@/data/notifications/pushToken';
import { sendUnsentEntries } from '@/data/offline-data/unsentEntries';
import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';
import { sendUnsentUserValues } from '@/data/user/useUserValue';
import { signOutOfUserPool } from '@/lib/auth/signOutOfUserPool';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { withTimeout } from '@/lib/promiseHelper';
import { alert } from '@/platform/alert';
import { setAppBadge } from '@/platform/appBadge';

import { forgetMember } from './forgetMember';
import { useSession } from './useSession';
import { useSigningOut } from './useSigningOut';

const LONGEST_WAIT_MS = 5000;

type Step = () => unknown;

const report = (error: unknown) => sendErrorReport(error, 'useSignOut');

/** A step that fails is reported and keeps none of the others from it. */
async function attempt(step: Step) {
  try {
    await step();
  } catch (error) {
    report(error);
  }
}

const overNetwork = (step: () => Promise<unknown>) => () =>
  withTimeout(step(), LONGEST_WAIT_MS, 'No answer within 5 seconds');

const askWhetherToLose = () =>
  new Promise<boolean>((answer) =>
    alert(
      'Not everything is sent yet',
      'Some of your entries are only on this phone and will be lost if you sign out now. Connect to the internet to keep them.',
      [
        { text: 'Stay signed in', style: 'cancel', onPress: () => answer(false) },
        { text: 'Sign out anyway', style: 'destructive', onPress: () => answer(true) },
      ],
      { cancelable: false },
    ),
  );

/** The last chance for what is on this phone only. The member decides about what cannot be sent now. */
async function mayLeave(): Promise<boolean> {
  const entries = sendUnsentEntries().catch((error: unknown) => {
    report(error);
    return true; // nobody is kept in by a database that cannot be read
  });
  const isAllSent = await Promise.all([entries, sendUnsentUserValues(), finishHabits()]);
  return isAllSent.every(Boolean) || askWhetherToLose();
}

/** Needs the member's session, so it comes before the tokens go. */
async function unregisterPhone() {
  if (useSession.getState().loggedIn) await unregisterCurrentToken();
}

async function clearAppBadge() {
  try {
    await setAppBadge(0);
  } catch (error) {
    logger.warn('[useSignOut] Unable to clear app icon badge count', { error });
  }
}

interface SignOutOptions {
  /** The member has not asked for it: entries that could not be sent wait on the phone for their next sign-in. */
  isForced?: boolean;
}

/** What other services know of the member and this phone. */
const FAREWELLS: Step[] = [
  overNetwork(unregisterPhone),
  cancelAllLocalNotifications,
  clearAppBadge,
  overNetwork(signOutOfUserPool),
];

/** False when the member would rather stay. */
async function leave({ isForced = false }: SignOutOptions): Promise<boolean> {
  if (!isForced && !(await mayLeave())) return false;
  for (const step of FAREWELLS) await attempt(step);
  await forgetMember({ keepsUnsent: isForced, onError: report });
  return true;
}

let running: Promise<void> | undefined;

/** Gives the function that removes all that the member has on this phone. It always ends, and never rejects. */
export function useSignOut(): (options?: SignOutOptions) => Promise<void> {
  const actor = StartupMachineContext.useActorRef();
  return useCallback(
    (options = {}) => {
      useSigningOut.setState({ isSigningOut: true });
      running ??= leave(options).then((hasLeft) => {
        running = undefined;
        if (hasLeft) actor.send({ type: 'USER_LOG_OUT' });
        useSigningOut.setState({ isSigningOut: false });
      });
      return running;
    },
    [actor],
  );
}
