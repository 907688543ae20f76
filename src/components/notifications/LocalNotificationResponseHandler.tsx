/*
 * Subscribes to taps on notifications while mounted, logs those that are not pushes, and passes on
 * the ones whose type is an energy check-in reminder. It draws nothing.
 */
import { useEffect } from 'react';

import { logger } from '@/lib/instrumentation/logger';
import { onNotificationResponse } from '@/platform/notifications';

import { outlineOf } from './handleUserTappedRemoteMessage';

/**
 * Typed as unknown so that includes accepts whatever the notification carries as its type.
 */
const ENERGY_CHECK_IN_REMINDERS: unknown[] = [
  'energy-check-in-reminder-post-meal',
  'energy-check-in-reminder-after-last-check-in',
];
const TAG = '[LocalNotificationResponseHandler]';

/** Listens to the member's answers to the app's own reminders. */
export function LocalNotificationResponseHandler({
  onEnergyCheckInNotificationTapped,
}: {
  onEnergyCheckInNotificationTapped?: () => void;
}) {
  // A changed callback ends the subscription and starts another, so callers do well to pass a
  // stable one.
  useEffect(
    () =>
      onNotificationResponse((notification) => {
        if (notification.isPush) return;
        const { actionIdentifier, data } = notification;
        logger.info(`${TAG} Notification response received`, {
          metadata: { notification: outlineOf(notification), actionIdentifier },
        });
        if (!ENERGY_CHECK_IN_REMINDERS.includes(data.type)) return;
        logger.info(`${TAG} Energy check-in notification tapped`);
        onEnergyCheckInNotificationTapped?.();
      }),
    [onEnergyCheckInNotificationTapped],
  );
  return null;
}
