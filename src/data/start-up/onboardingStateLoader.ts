/*
 * Collects what a member has already done from local storage, device permissions and the backend,
 * and sends it as events to the machine that invoked it. Flags kept on the device go first; the
 * other reads then run side by side, each sending its own event when it is ready. A failed read is
 * logged and leaves its flags unsent, and DONE follows once every read has settled.
 */
import { type EventObject, fromCallback } from 'xstate';

import { fetchHabitTargets } from '@/data/habit-targets/fetchHabitTargets';
import { getHealthPermissionsShown } from '@/data/health/rememberedPermissions';
import { checkNotificationPermissions } from '@/data/notifications/notificationPermission';
import { getDisclaimed } from '@/data/session/rememberedSession';
import type { UserDemographics } from '@/data/user/getDemographicsQuery';
import { getMeFromCache } from '@/data/user/getMeFromCache';
import { readKeptUserValues } from '@/data/user/keptUserValues';
import { fetchDemographics } from '@/data/user/useGetDemographicsQuery';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';
import { delay } from '@/lib/promiseHelper';
import { AppStorage } from '@/lib/storage/AppStorage';

import {
  HABIT_SETUP_SKIPPED_KEY,
  type OnboardingFlags,
  PUSH_NOTIFICATIONS_SKIPPED_KEY,
} from './OnboardingFlags';

const HABITS_TO_SET_UP = 3;
const LONGEST_PAUSE_MS = 4000;

type Input = { debugOnboarding?: boolean };
type Events =
  | ({ type: 'FINISHED_ONBOARDING' } & Partial<OnboardingFlags>)
  | ({ type: 'UPDATE_DEMOGRAPHICS' } & Partial<UserDemographics>)
  | { type: 'DONE' };

/**
 * Gives undefined for null and for anything that is not an object, so nested lookups need no
 * checks of their own.
 */
const fieldOf = (value: unknown, key: string): unknown =>
  typeof value === 'object' && value !== null ? Reflect.get(value, key) : undefined;

const finished = (flags: Partial<OnboardingFlags>): Events => ({ type: 'FINISHED_ONBOARDING', ...flags });

/** Asks until there is an answer: without one a member of years would be taken for a new one. */
async function waitForMe(): ReturnType<typeof getMeFromCache> {
  // Taken before the first request, so that a sign-out during any attempt or pause is noticed.
  const isStillSignedIn = watchSignOut();
  // The pauses double up to the limit: 500, 1000, 2000, 4000 and then 4000 ms each time.
  for (let pause = 500; ; pause = Math.min(pause * 2, LONGEST_PAUSE_MS)) {
    try {
      return await getMeFromCache();
    } catch (error) {
      await delay(pause);
      // Ends the loop once the member has left; otherwise it would go on asking for as long as the
      // backend refuses.
      if (!isStillSignedIn()) throw error;
    }
  }
}

/** Each read under the line that the log gets when it fails. */
const READS: Record<string, () => Promise<Events | null>> = {
  'error getting me': async () => {
    const { me } = await waitForMe();
    // Kept values come last and win, as they may not have reached the backend yet. Object() turns
    // missing user values into an empty object. With neither source, needsIntro is true and
    // finishedOnboarding false.
    const values = { ...Object(me?.userValues), ...readKeptUserValues() };
    return finished({
      needsIntro: fieldOf(fieldOf(values, 'user_completed_onboarding_intro'), 'value') !== true,
      finishedOnboarding: fieldOf(fieldOf(values, 'hybrid_user_onboarding'), 'complete') === true,
    });
  },
  'error getting demographics': async () => {
    const demographics = await fetchDemographics();
    // Without demographics this returns null, and no event is sent.
    return demographics && { type: 'UPDATE_DEMOGRAPHICS', ...demographics };
  },
  'error getting healthPermissionsSeen': async () =>
    finished({ healthPermissionsSeen: Boolean(await getHealthPermissionsShown()) }),
  'error getting hasPushNotificationsSetUp': async () =>
    finished({ hasPushNotificationsSetUp: (await checkNotificationPermissions()) === 'granted' }),
  'error getting targets': async () => {
    const targets = await fetchHabitTargets(getTodaysDateFormatted());
    // The count must match exactly: two targets, or four, do not count as set up.
    return finished({ hasHabitsSetUp: targets.length === HABITS_TO_SET_UP });
  },
  'error hasSeenDisclaimer': async () => finished({ hasSeenDisclaimer: Boolean(await getDisclaimed()) }),
};

/** Tells the onboarding what the member has done already, in whatever order the answers come, and then DONE. */
export const onboardingStateLoader = fromCallback<EventObject, Input>(({ input, sendBack }) => {
  const send = (event: Events) => sendBack(event);
  // In debug mode no flag is sent, so the machine keeps the values it started with.
  if (input.debugOnboarding) return send({ type: 'DONE' });
  send(
    finished({
      habitSetupSkipped: Boolean(AppStorage.getBool(HABIT_SETUP_SKIPPED_KEY)),
      pushNotificationsSkipped: Boolean(AppStorage.getBool(PUSH_NOTIFICATIONS_SKIPPED_KEY)),
    }),
  );
  // Each read catches its own error, so one failure neither stops the others nor makes Promise.all
  // reject, which would keep DONE from being sent.
  const reads = Object.entries(READS).map(async ([failure, read]) => {
    try {
      const event = await read();
      if (event) send(event);
    } catch (error) {
      logger.error(`[OnboardMachine] ${failure}`, { error });
    }
  });
  void Promise.all(reads).then(() => send({ type: 'DONE' }));
});
