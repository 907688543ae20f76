import {
  cancelAllNotifications,
  cancelNotification,
  getScheduledNotifications,
  type LocalNotificationRequest,
  scheduleNotification,
} from '@/platform/notifications';

export const scheduleLocalNotification = (request: LocalNotificationRequest) => scheduleNotification(request);

/** The type stands in the notification's data and names the kind of reminder. */
export async function cancelLocalNotificationsByType(type: string): Promise<void> {
  for (const scheduled of await getScheduledNotifications())
    if (scheduled.type === type) await cancelNotification(scheduled.id);
}

export const cancelAllLocalNotifications = () => cancelAllNotifications();
