import type { CognitoUser } from 'amazon-cognito-identity-js';

import { watchSignOut } from '@/lib/auth/watchSignOut';
import { logger } from '@/lib/instrumentation/logger';
import { createPhoneStore } from '@/lib/memberStore';
import { delay } from '@/lib/promiseHelper';
import { AppStorage } from '@/lib/storage/AppStorage';
import { monitoring } from '@/platform/monitoring';

import { giveDatabaseTo } from './databaseOwner';
import {
  getDisclaimed,
  getInAppRegistrationTimestamp,
  setDisclaimed,
  setInAppRegistrationTimestamp,
} from './rememberedSession';

const LOGGED_IN_KEY = 'TIDERA_SESSION_KEY';
const ID_KEY = 'TIDERA_SESSION_ID';
const MOST_ATTEMPTS = 3;
const MISSING_KEY_MS = 1000;

interface SessionState {
  /** The stored session has been read. */
  isRestored: boolean;
  /** The member's user name at the sign-in service. */
  sessionId: string | null;
  loggedIn: boolean;
  /** The member has accepted the disclaimer on this phone. */
  disclaimed: boolean;
  /** The member has signed in during this run of the app. */
  afterSignIn: boolean;
  inAppRegistrationTimestamp: number | null;
  saveSession(user: CognitoUser, afterSignIn?: boolean, inAppRegistrationTimestamp?: number): Promise<void>;
  deleteSession(): Promise<void>;
  disclaimSession(disclaimed?: boolean): Promise<void>;
  setInAppRegistrationTimestamp(value?: number | null): Promise<void>;
}

interface StoredValue<T> {
  key: string;
  read: (key: string) => T | undefined;
  missing: T | null;
  /** How the log calls the reader, the value and its type. */
  names: [reader: string, value: string, type: string];
}

/** Just after the start of the app a key may not be there yet, so it is looked for a few times in the run. */
function storedValueReader<T>({ key, read, missing, names: [reader, name, type] }: StoredValue<T>) {
  const tag = `[getStoredSession.${reader}]`;
  let attempts = 0;
  return async () => {
    while (attempts < MOST_ATTEMPTS) {
      attempts++;
      try {
        if (AppStorage.hasKey(key)) {
          const value = read(key);
          if (value !== undefined) {
            logger.info(`${tag} Retrieved stored value`, { [name]: value });
            return value;
          }
          logger.warn(`${tag} stored value type was not ${type} as expected`);
        } else {
          await delay(MISSING_KEY_MS);
        }
      } catch (error) {
        logger.error(`${tag} Error getting stored value`, { error });
      }
    }
    return missing;
  };
}

const getSessionIsLoggedIn = storedValueReader({
  key: LOGGED_IN_KEY,
  read: AppStorage.getBool,
  missing: false,
  names: ['getSessionIsLoggedIn', 'isLoggedIn', 'boolean'],
});

const getSessionId = storedValueReader({
  key: ID_KEY,
  read: AppStorage.getString,
  missing: null,
  names: ['getSessionId', 'sessionId', 'string'],
});

/** Whether a member is signed in, and who. */
export const useSession = createPhoneStore<SessionState>((set) => ({
  isRestored: false,
  sessionId: null,
  loggedIn: false,
  disclaimed: false,
  afterSignIn: false,
  inAppRegistrationTimestamp: null,

  async saveSession(user, afterSignIn = true, registeredAt) {
    const sessionId = user.getUsername();
    if (!sessionId) return;
    const isStillSignedIn = watchSignOut();
    await giveDatabaseTo(sessionId, AppStorage.getString(ID_KEY));
    const disclaimed = Boolean(await getDisclaimed());
    if (registeredAt !== undefined) await setInAppRegistrationTimestamp(registeredAt);
    const inAppRegistrationTimestamp = registeredAt ?? (await getInAppRegistrationTimestamp());
    // From here on nothing waits, so that a sign-out comes before it all or after it all.
    if (!isStillSignedIn()) throw new Error('The member has signed out.');
    AppStorage.setBool(LOGGED_IN_KEY, true);
    AppStorage.setString(ID_KEY, sessionId);
    set({ sessionId, afterSignIn, disclaimed, inAppRegistrationTimestamp, loggedIn: true });
    monitoring.setUser(sessionId);
  },

  async deleteSession() {
    AppStorage.setBool(LOGGED_IN_KEY, false);
    AppStorage.removeItem(ID_KEY);
    await setDisclaimed(false);
    monitoring.setUser();
    set({ sessionId: null, loggedIn: false, disclaimed: false, inAppRegistrationTimestamp: null });
  },

  async disclaimSession(disclaimed = false) {
    await setDisclaimed(disclaimed);
    set({ disclaimed });
  },

  async setInAppRegistrationTimestamp(value = null) {
    await setInAppRegistrationTimestamp(value);
    set({ inAppRegistrationTimestamp: value });
  },
}));

async function restoreSession() {
  const loggedIn = Boolean(await getSessionIsLoggedIn());
  const [sessionId, disclaimed, inAppRegistrationTimestamp] = await Promise.all([
    loggedIn ? getSessionId() : null, // after a sign-out there is none to wait for
    getDisclaimed(),
    getInAppRegistrationTimestamp(),
  ]);
  const stored = { loggedIn, sessionId, disclaimed: Boolean(disclaimed), inAppRegistrationTimestamp };
  // What was stored is older than a sign-in that did not wait for it.
  useSession.setState((session) => ({ ...(!session.loggedIn && stored), isRestored: true }));
}
void restoreSession();
