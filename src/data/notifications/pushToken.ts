import { isProdOrBeta } from '@/constants/environment';
import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { isEmulator } from '@/platform/isEmulator';
import { getPushToken } from '@/platform/notifications';

import { RegisterNotificationsToken } from './graphql/RegisterNotificationsToken';
import { RemoveNotificationToken } from './graphql/RemoveNotificationToken';

let running: Promise<unknown> = Promise.resolve();

async function register(newToken?: string): Promise<boolean> {
  try {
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
  const registration = running.then(() => register(token));
  running = registration;
  return registration;
}

/** Keeps messages for the member away from this phone. */
export async function unregisterCurrentToken(): Promise<void> {
  await running;
  let token: string;
  try {
    token = await getPushToken();
  } catch (error) {
    if (!isEmulator) throw error;
    logger.debug('[notif] skipped token removal (expected in simulator)', { error });
    return;
  }
  try {
    await unlessRefused(cacheClient.mutate({ mutation: RemoveNotificationToken, variables: { token } }));
    logger.debug('[notif] removed token');
  } catch (error) {
    sendErrorReport(error, 'useUnregisterCurrentToken');
  }
}
