import { useCallback } from 'react';

import { clearQueryCache } from '@/data/backend/queryClient';
import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';
import { cancelAllLocalNotifications } from '@/data/notifications/localNotifications';
import { unregisterCurrentToken } from '@/data/notifications/pushToken';
import { keepUnsentEntries, sendUnsentEntries } from '@/data/offline-data/unsentEntries';
import { signOutOfUserPool } from '@/lib/auth/signOutOfUserPool';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { resetMemberData } from '@/lib/memberData';
import { posthog } from '@/lib/posthog/posthog';
import { withTimeout } from '@/lib/promiseHelper';
import { AppStorage } from '@/lib/storage/AppStorage';
import { setAppBadge } from '@/platform/appBadge';
import { asyncStorage } from '@/platform/asyncStorage';
import { healthConnect } from '@/platform/health-store/healthConnect';

import { emptyDatabase } from './databaseOwner';
import { useSession } from './useSession';

const LONGEST_WAIT_MS = 5000;

type Step = () => unknown;

/** A step that fails is reported and keeps none of the others from it. */
async function attempt(step: Step) {
  try {
    await step();
  } catch (error) {
    sendErrorReport(error, 'useSignOut');
  }
}

const overNetwork = (step: () => Promise<unknown>) => () =>
  withTimeout(step(), LONGEST_WAIT_MS, 'No answer within 5 seconds');

/** The last chance for what is on this phone only. */
async function sendLastEntries() {
  if (useSession.getState().loggedIn) await sendUnsentEntries();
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

/** In their order; each waits for the one before. */
const STEPS: Step[] = [
  sendLastEntries,
  overNetwork(unregisterPhone),
  cancelAllLocalNotifications,
  clearAppBadge,
  healthConnect.revokeAllPermissions,
  resetMemberData,
  AppStorage.clearDb,
  posthog.reset,
  () =>
    Promise.all(
      [
        overNetwork(signOutOfUserPool),
        useSession.getState().deleteSession,
        asyncStorage.clear,
        clearQueryCache,
      ].map(attempt),
    ),
  // Until now screens still had the member, and may have loaded something again.
  resetMemberData,
];

interface SignOutOptions {
  /** The member has not asked for it: entries that could not be sent wait on the phone for their next sign-in. */
  isForced?: boolean;
}

async function forgetMember({ isForced }: SignOutOptions) {
  for (const step of STEPS) await attempt(step);
  await attempt(() => emptyDatabase(isForced ? keepUnsentEntries : undefined));
}

let running: Promise<void> | undefined;

/** Gives the function that removes all that the member has on this phone. It always ends, and never rejects. */
export function useSignOut(): (options?: SignOutOptions) => Promise<void> {
  const actor = StartupMachineContext.useActorRef();
  return useCallback(
    (options = {}) => {
      running ??= forgetMember(options).then(() => {
        running = undefined;
        actor.send({ type: 'USER_LOG_OUT' });
      });
      return running;
    },
    [actor],
  );
}
