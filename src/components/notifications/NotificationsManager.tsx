import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';

import {
  checkNotificationPermissions,
  requestNotificationPermissions,
} from '@/data/notifications/notificationPermission';
import { giveUpDisownedToken, registerPushToken } from '@/data/notifications/pushToken';
import { useMe } from '@/data/user/useMe';
import { useAppWasForegrounded } from '@/lib/hooks/useAppState';
import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { logger } from '@/lib/instrumentation/logger';
import { type NotificationStatus, onNewPushToken } from '@/platform/notifications';

import { NotificationContext } from './NotificationContext';
import { NotificationsTask } from './NotificationsTask';

/** Registers this phone once for each member, and again when the messaging service gives it another address. */
function useRegistration(isGranted: boolean): void {
  const hasMember = Boolean(useMe().me);
  const [isRegistered, setIsRegistered] = useState(false);

  useEffect(() => {
    if (!hasMember) setIsRegistered(false);
  }, [hasMember]);

  const mustRegister = hasMember && isGranted && !isRegistered;
  // Who began without a connection would else get no messages until the app starts anew.
  const [attempt, setAttempt] = useState(1);
  useDoOnAppForegrounded(() => setAttempt(attempt + 1));
  // All screens, and this with them, mount anew after a sign-out.
  useEffect(() => void giveUpDisownedToken(), [attempt]);
  useEffect(() => {
    if (!mustRegister) return;
    let isOvertaken = false;
    void registerPushToken().then((isDone) => {
      if (isDone && !isOvertaken) setIsRegistered(true);
    });
    return () => {
      isOvertaken = true;
    };
  }, [attempt, mustRegister]);

  useEffect(() => {
    if (!isRegistered) return undefined;
    return onNewPushToken(
      (token) =>
        void registerPushToken(token).then((isDone) => {
          if (!isDone) setIsRegistered(false); // a success may come when the member has gone
        }),
    );
  }, [isRegistered]);
}

/** Knows whether the app may send notifications, and keeps the phone registered while a member is there. */
export function NotificationsManager({ children }: { children: ReactNode }) {
  const [notificationStatus, setNotificationStatus] = useState<NotificationStatus | null>(null);
  const [hasAsked, setHasAsked] = useState(false);
  const hasReturned = useAppWasForegrounded();

  const store = useCallback(async (ask: () => Promise<NotificationStatus>) => {
    logger.debug('[notif] asking');
    setNotificationStatus(await ask());
  }, []);
  // At the start, and at each return: the member may have been in the phone's settings.
  useEffect(() => void store(checkNotificationPermissions), [hasReturned, store]);
  const isGranted = notificationStatus === 'granted';
  useRegistration(isGranted);

  const request = useCallback(() => {
    setHasAsked(true);
    return store(requestNotificationPermissions);
  }, [store]);
  const controls = useMemo(() => ({ notificationStatus, request }), [notificationStatus, request]);
  return (
    <NotificationContext value={controls}>
      {children}
      {hasAsked && isGranted && <NotificationsTask />}
    </NotificationContext>
  );
}
