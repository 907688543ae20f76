/*
 * Brings push messages to a browser page by long polling, as long as somebody listens. Listeners
 * join one of three sets, which starts a single request loop; each message it receives is sorted
 * into a new token, an arrival or a tap. Permission and token lie in localStorage and so outlast a
 * reload. Local notifications are not scheduled here.
 */
import { alert } from './alert';
import { configuration } from './configuration';
import type * as phone from './notifications';

// A browser page has no push messages of the app's kind. During development the stand-in plays the messaging
// service: the page asks it for the next message and holds the line.

type Received = phone.ReceivedNotification;
/**
 * The service need not say that a message is a push, since every one from here is marked so on
 * delivery.
 */
interface Delivery extends Omit<Received, 'isPush'> {
  isTap?: boolean;
  newToken?: string;
}

const PERMISSION_KEY = 'notificationPermission';
const TOKEN_KEY = 'pushToken';
const PAUSE_MS = 5000;

const arrivals = new Set<(notification: Received) => void>();
const responses = new Set<(notification: Received) => void>();
const tokens = new Set<(token: string) => void>();
/** Taps that came before anybody listened. */
let unheard: Received[] = [];

/**
 * Without a stored answer the status is "denied", which still allows the question; a refusal
 * stores "blocked", which ends it.
 */
const permission = (): phone.NotificationPermission => ({
  status: (localStorage.getItem(PERMISSION_KEY) as phone.NotificationStatus | null) ?? 'denied',
  settings: {},
});

export const presentInOpenApp: typeof phone.presentInOpenApp = () => ({
  shouldShowBanner: false,
  shouldShowList: false,
  shouldPlaySound: false,
  shouldSetBadge: false,
});

export const getNotificationPermission: typeof phone.getNotificationPermission = async () => permission();

export const askNotificationPermission: typeof phone.askNotificationPermission = () =>
  new Promise((resolve) => {
    // The answer is stored first, because the result is read back from storage.
    const answer = (status: phone.NotificationStatus) => () => {
      localStorage.setItem(PERMISSION_KEY, status);
      resolve(permission());
    };
    if (permission().status !== 'denied') return resolve(permission());
    alert('Allow Tidera to send you notifications?', undefined, [
      { text: "Don't allow", style: 'cancel', onPress: answer('blocked') },
      { text: 'Allow', onPress: answer('granted') },
    ]);
  });

export const getPushToken: typeof phone.getPushToken = async () => {
  const token = localStorage.getItem(TOKEN_KEY) ?? crypto.randomUUID();
  localStorage.setItem(TOKEN_KEY, token);
  return token;
};

/** A browser that keeps answers would let one request wait for the other. */
const askService = (token: string, method = 'GET') =>
  fetch(`${configuration.API_URL}/messages/${token}`, { cache: 'no-store', method });

let givingUp: Promise<void> = Promise.resolve();

async function forgetToken(): Promise<void> {
  const token = localStorage.getItem(TOKEN_KEY);
  if (!token) return;
  // The token is removed only once the service has agreed, so after a failure it is still there
  // for another try.
  const answer = await askService(token, 'DELETE');
  if (!answer.ok) throw new Error(`The messaging service refused (Code: ${answer.status})`);
  localStorage.removeItem(TOKEN_KEY);
}

export const giveUpPushToken: typeof phone.giveUpPushToken = () => {
  // The caller gets the failure, while the loop waits on a copy that cannot reject and so goes on.
  const done = forgetToken();
  givingUp = done.catch(() => {});
  return done;
};

/**
 * A new token ends the matter, even if the delivery holds more. It is stored before listeners hear
 * of it, and the loop's next request reads it from there.
 */
function take({ isTap = false, newToken, ...message }: Delivery): void {
  if (newToken) {
    localStorage.setItem(TOKEN_KEY, newToken);
    tokens.forEach((listener) => listener(newToken));
    return;
  }
  const notification = { ...message, isPush: true };
  if (!isTap) arrivals.forEach((listener) => listener(notification));
  else if (responses.size) responses.forEach((listener) => listener(notification));
  else unheard.push(notification);
}

let isHoldingTheLine = false;
async function holdTheLine(): Promise<void> {
  if (isHoldingTheLine) return;
  isHoldingTheLine = true;
  while (arrivals.size || responses.size || tokens.size) {
    // Asking during the deletion could still use the old token; afterwards a new one is made.
    await givingUp; // it ends the line
    const answer = await askService(await getPushToken()).catch(() => undefined);
    // After a 200 or an empty 204 the next request follows at once. Any other status, or a failed
    // request, waits five seconds first.
    if (answer?.status === 200) take(await answer.json());
    else if (answer?.status !== 204) await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
  isHoldingTheLine = false;
}

const follow = <T>(listeners: Set<(value: T) => void>, listener: (value: T) => void) => {
  listeners.add(listener);
  void holdTheLine();
  // This does not break off a request under way; the loop sees the empty sets only when it comes
  // round.
  return () => void listeners.delete(listener);
};

export const onNewPushToken: typeof phone.onNewPushToken = (listener) => follow(tokens, listener);

export const onNotification: typeof phone.onNotification = (listener) => follow(arrivals, listener);

export const onNotificationResponse: typeof phone.onNotificationResponse = (listener) => {
  // Emptied before the calls, so that only the first listener gets the early taps.
  const waiting = unheard;
  unheard = [];
  waiting.forEach(listener);
  return follow(responses, listener);
};

export const scheduleNotification: typeof phone.scheduleNotification = async () => '';
export const getScheduledNotifications: typeof phone.getScheduledNotifications = async () => [];
export const cancelNotification: typeof phone.cancelNotification = async () => {};
export const cancelAllNotifications: typeof phone.cancelAllNotifications = async () => {};
