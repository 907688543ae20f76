/*
 * Joins the app's notification listeners to a test that plays the phone. Listeners register into
 * one set per kind of event, and the test calls them synchronously through notificationsOfTest.
 * Permission, token and offline state are read from that object at each call. Scheduling and
 * cancelling leave no trace.
 */
import type * as phone from '../src/platform/notifications';

type Received = phone.ReceivedNotification;

const arrivals = new Set<(notification: Received) => void>();
const responses = new Set<(notification: Received) => void>();
const tokens = new Set<(token: string) => void>();
/**
 * Returns the unsubscribe function. In a set, a listener added twice is called once, and one
 * unsubscribe ends both.
 */
const follow = <T>(listeners: Set<T>, listener: T) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Plays the phone's notifications in tests. */
export const notificationsOfTest = {
  permission: 'granted' as phone.NotificationStatus,
  token: 'token-of-test',
  isOffline: false,
  arrive: (message: Received) => arrivals.forEach((listener) => listener(message)),
  tap: (message: Received) => responses.forEach((listener) => listener(message)),
  // Only tells the listeners: getPushToken goes on giving the token field until that is set too.
  renewToken: (token: string) => tokens.forEach((listener) => listener(token)),
};

const readPermission = async () => ({ status: notificationsOfTest.permission, settings: {} });
export const getNotificationPermission: typeof phone.getNotificationPermission = readPermission;
export const askNotificationPermission: typeof phone.askNotificationPermission = readPermission;
export const getPushToken: typeof phone.getPushToken = async () => notificationsOfTest.token;
export const giveUpPushToken: typeof phone.giveUpPushToken = async () => {
  // Thrown before the token changes, so a failed attempt leaves the old one in place.
  if (notificationsOfTest.isOffline) throw new Error('SERVICE_NOT_AVAILABLE');
  // 'token-of-test' becomes 'token-of-test-next', so the next getPushToken gives a different one;
  // listeners are not told.
  notificationsOfTest.token += '-next';
};
export const onNewPushToken: typeof phone.onNewPushToken = (listener) => follow(tokens, listener);
export const onNotification: typeof phone.onNotification = (listener) => follow(arrivals, listener);
export const onNotificationResponse: typeof phone.onNotificationResponse = (listener) =>
  follow(responses, listener);
export const scheduleNotification: typeof phone.scheduleNotification = async () => 'id';
export const getScheduledNotifications: typeof phone.getScheduledNotifications = async () => [];
export const cancelNotification: typeof phone.cancelNotification = async () => {};
export const cancelAllNotifications: typeof phone.cancelAllNotifications = async () => {};
