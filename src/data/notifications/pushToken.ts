import { isProdOrBeta } from '@/constants/environment';
import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { isEmulator } from '@/platform/isEmulator';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { getPushToken, giveUpPushToken } from '@/platform/notifications';

import { RegisterNotificationsToken } from './graphql/RegisterNotificationsToken';
import { RemoveNotificationToken } from './graphql/RemoveNotificationToken';

/** Outlives what a sign-out and a reset of the app clear. */
const store = openKeyValueStore('pushAddress');
const IS_OF_LAST_MEMBER = 'isOfLastMember';

let running: Promise<unknown> = Promise.resolve();

/** One work begins when the one before has ended: what is done for one member touches nothing of the next. */
function inLine<T>(work: () => Promise<T>): Promise<T> {
  const done = running.then(work);
  running = done.catch(() => {});
  return done;
}

/** The member leaves. Whether the backend hears of it or not, their messages must not reach this phone for long. */
export const disownPushToken = (): void => store.set(IS_OF_LAST_MEMBER, true);

async function giveUp(): Promise<void> {
  if (!store.getBoolean(IS_OF_LAST_MEMBER)) return;
  await giveUpPushToken();
  store.remove(IS_OF_LAST_MEMBER);
  logger.debug('[notif] gave up the token of the last member');
}

/** Ends the messages for a member who has left. It needs the network, but no session: without one, try again later. */
export const giveUpDisownedToken = (): Promise<void> =>
  inLine(giveUp).catch((error: unknown) => logger.warn('[notif] Unable to give up the token', { error }));

async function register(newToken?: string): Promise<boolean> {
  try {
    await giveUp();
    const token = newToken ?? (await getPushToken());
    const mutation = RegisterNotificationsToken;
    await unlessRefused(cacheClient.mutate({ mutation, variables: { token } }));
    logger.debug('[notif] registered');
    return true;
  } catch (error) {
    if (isProdOrBeta()) sendErrorReport(error, 'NotificationsManager');
    else logger.warn('NotificationsManager - expected error in simulator', { error });
    return false;
  }
}

/** Tells the backend where this phone gets its messages. Without a token it takes the present one. */
export function registerPushToken(token?: string): Promise<boolean> {
  const isStillSignedIn = watchSignOut();
  return inLine(async () => isStillSignedIn() && register(token));
}

async function unregister(isStillSignedIn: () => boolean): Promise<void> {
  let token: string;
  try {
    token = await getPushToken();
  } catch (error) {
    if (!isEmulator) throw error;
    logger.debug('[notif] skipped token removal (expected in simulator)', { error });
    return;
  }
  if (!isStillSignedIn()) return;
  try {
    await unlessRefused(cacheClient.mutate({ mutation: RemoveNotificationToken, variables: { token } }));
    logger.debug('[notif] removed token');
  } catch (error) {
    sendErrorReport(error, 'useUnregisterCurrentToken');
  }
}

/** Keeps messages for the member away from this phone. */
export function unregisterCurrentToken(): Promise<void> {
  const isStillSignedIn = watchSignOut();
  return inLine(() => unregister(isStillSignedIn));
}
