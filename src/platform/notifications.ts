import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

export type NotificationStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export interface NotificationPermission {
  status: NotificationStatus;
  /** Which kinds the phone allows, where it tells them apart. */
  settings: Partial<Record<'alert' | 'badge' | 'notificationCenter' | 'sound', boolean | null>>;
}

export interface ReceivedNotification {
  id: string;
  /** Push messages come from the backend, local ones from the app itself. */
  isPush: boolean;
  data: Record<string, unknown>;
  /** Set when the member has answered it. */
  actionIdentifier?: string;
}

export type LocalNotificationRequest = Notifications.NotificationRequestInput;

/** Also named in app.config.js, for push messages that name none. */
const CHANNEL = 'Tidera';

/** Android asks only for an app that has a channel, and shows in another one what names a missing one. */
async function makeChannel(): Promise<void> {
  if (Platform.OS !== 'android') return;
  const importance = Notifications.AndroidImportance.DEFAULT;
  await Notifications.setNotificationChannelAsync(CHANNEL, { name: CHANNEL, importance });
}

/** A data message without words is for the app alone: presented, it would be an empty notification. */
export const presentInOpenApp = ({ title, body }: { title?: string | null; body?: string | null }) => {
  const hasWords = Boolean(title || body);
  return {
    shouldShowBanner: hasWords,
    shouldShowList: hasWords,
    shouldPlaySound: hasWords,
    shouldSetBadge: false,
  };
};

Notifications.setNotificationHandler({
  handleNotification: async ({ request }) => presentInOpenApp(request.content),
});

function toPermission({
  granted,
  canAskAgain,
  ios,
}: Notifications.NotificationPermissionsStatus): NotificationPermission {
  const isLimited = ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
  const refused = canAskAgain ? 'denied' : 'blocked';
  return {
    status: isLimited ? 'limited' : granted ? 'granted' : refused,
    settings: {
      alert: ios?.allowsAlert,
      badge: ios?.allowsBadge,
      notificationCenter: ios?.allowsDisplayInNotificationCenter,
      sound: ios?.allowsSound,
    },
  };
}

export const getNotificationPermission = async (): Promise<NotificationPermission> =>
  toPermission(await Notifications.getPermissionsAsync());

export async function askNotificationPermission(): Promise<NotificationPermission> {
  await makeChannel();
  const ios = { allowAlert: true, allowSound: true, allowBadge: true, allowDisplayInCarPlay: true };
  return toPermission(await Notifications.requestPermissionsAsync({ ios }));
}

/** The address of this phone at the messaging service. */
export async function getPushToken(): Promise<string> {
  // Older Androids allow notifications without being asked.
  await makeChannel();
  return String((await Notifications.getDevicePushTokenAsync()).data);
}

/** Messages to this phone's address do not arrive any more. The next one to ask gets a new address. */
export const giveUpPushToken = (): Promise<void> => Notifications.unregisterForNotificationsAsync();

export function onNewPushToken(listener: (token: string) => void): () => void {
  const subscription = Notifications.addPushTokenListener(({ data }) => listener(String(data)));
  return () => subscription.remove();
}

function toReceived(
  { request }: Notifications.Notification,
  actionIdentifier?: string,
): ReceivedNotification {
  const { content, identifier: id, trigger } = request;
  const isPush = trigger !== null && 'type' in trigger && trigger.type === 'push';
  const remote = isPush && 'remoteMessage' in trigger ? trigger.remoteMessage?.data : undefined;
  return { id, isPush, data: { ...remote, ...content.data }, actionIdentifier };
}

/** Hears what arrives in the open app. */
export function onNotification(listener: (notification: ReceivedNotification) => void): () => void {
  const subscription = Notifications.addNotificationReceivedListener((arrived) =>
    listener(toReceived(arrived)),
  );
  return () => subscription.remove();
}

/** Hears the member's answers, the one that has started the app included. One can come twice. */
export function onNotificationResponse(listener: (notification: ReceivedNotification) => void): () => void {
  const report = ({ notification, actionIdentifier }: Notifications.NotificationResponse) =>
    listener(toReceived(notification, actionIdentifier));
  const first = Notifications.getLastNotificationResponse();
  if (first) {
    report(first);
    // Else it would come again when the app reloads itself. Whoever listens from the start has heard it by then.
    setTimeout(Notifications.clearLastNotificationResponse, 0);
  }
  const subscription = Notifications.addNotificationResponseReceivedListener(report);
  return () => subscription.remove();
}

export async function scheduleNotification(request: LocalNotificationRequest): Promise<string> {
  await makeChannel();
  const trigger = { ...request.trigger, channelId: CHANNEL };
  return Notifications.scheduleNotificationAsync({ ...request, trigger });
}

export const getScheduledNotifications = async () =>
  (await Notifications.getAllScheduledNotificationsAsync()).map(({ identifier: id, content }) => ({
    id,
    type: content.data?.type,
  }));

export const cancelNotification = (id: string): Promise<void> =>
  Notifications.cancelScheduledNotificationAsync(id);

export const cancelAllNotifications = (): Promise<void> =>
  Notifications.cancelAllScheduledNotificationsAsync();
