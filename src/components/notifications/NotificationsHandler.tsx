import { useEffect, useRef } from 'react';

import { logger } from '@/lib/instrumentation/logger';
import { onNotification, onNotificationResponse, type ReceivedNotification } from '@/platform/notifications';

import { outlineOf } from './handleUserTappedRemoteMessage';
import { type DataMessageKind, kindOf } from './readDataMessage';

interface NotificationsHandlerProps {
  /** A message for the app itself has come while it is open. */
  onMessage?: (kind: DataMessageKind, data: Record<string, unknown>) => void;
  /** The member has tapped a push notification. */
  onMessageOpenedApp?: (message: ReceivedNotification) => void;
}

/** The phone reports one tap several times: when the app starts, to the listener, and after a reload. */
let lastHandledTap: string | undefined;

/** Listens to push messages, as long as it is mounted. */
export function NotificationsHandler({ onMessage, onMessageOpenedApp }: NotificationsHandlerProps) {
  const latest = useRef({ onMessage, onMessageOpenedApp });
  useEffect(() => {
    latest.current = { onMessage, onMessageOpenedApp };
  });

  useEffect(
    () =>
      onNotificationResponse((message) => {
        if (!message.isPush || message.id === lastHandledTap) return;
        lastHandledTap = message.id;
        latest.current.onMessageOpenedApp?.(message);
      }),
    [],
  );
  useEffect(
    () =>
      onNotification((message) => {
        if (!message.isPush) return;
        const remoteMessage = outlineOf(message);
        const tag = '[NotificationsHandler] useNotificationOnMessage';
        logger.info(`${tag} - new FCM message arrived`);
        logger.info(`${tag} - remote message received`, { metadata: { remoteMessage } });
        logger.info('[NotificationsHandler] shouldHandleRemoteMessageWhileAppIsActive', {
          metadata: { remoteMessage, appActive: true },
        });
        const kind = kindOf(message.data);
        if (kind) latest.current.onMessage?.(kind, message.data);
      }),
    [],
  );
  return null;
}
