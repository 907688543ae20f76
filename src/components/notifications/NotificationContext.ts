import { createContext, use } from 'react';

import type { NotificationStatus } from '@/platform/notifications';

interface NotificationControls {
  /** Null until the phone has been asked. */
  notificationStatus: NotificationStatus | null;
  request: () => Promise<void>;
}

export const NotificationContext = createContext<NotificationControls>({
  notificationStatus: 'unavailable',
  request() {
    throw new Error('Requesting Notification Permissions without `NotificationContext` Provider');
  },
});

/** Whether the app may send notifications, and how to ask for it. */
export const useNotificationControls = () => use(NotificationContext);
