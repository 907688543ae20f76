/*
 * Reads or asks for the notification permission through one shared routine, which logs before and
 * after and gives back the bare status. Callers need no catch for a failed platform call, as it is
 * answered with a status too.
 */
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import {
  askNotificationPermission,
  getNotificationPermission,
  type NotificationPermission,
  type NotificationStatus,
} from '@/platform/notifications';

/**
 * `name` labels the error report, and the pair of texts labels the two debug messages.
 */
async function read(
  name: string,
  [before, after]: readonly [string, string],
  getPermission: () => Promise<NotificationPermission>,
): Promise<NotificationStatus> {
  logger.debug(`[notif] ${before}`);
  try {
    const { status, settings } = await getPermission();
    logger.debug(`[notif] ${after}`, { metadata: { status, ...settings } });
    return status;
  } catch (error) {
    if (error instanceof Error) sendErrorReport(error, name);
    // So 'denied' can also mean that the permission could not be read.
    return 'denied';
  }
}

/** Reads the permission without asking. */
export const checkNotificationPermissions = () =>
  read('checkNotificationPermissions', ['checking permission', 'permission'], getNotificationPermission);

export const requestNotificationPermissions = () =>
  read('requestNotificationPermissions', ['requesting permission', 'requested'], askNotificationPermission);
