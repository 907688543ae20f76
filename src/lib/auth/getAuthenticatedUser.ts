import { CognitoUser, type CognitoUserSession } from 'amazon-cognito-identity-js';

import { answerInTime } from '@/lib/network/answerInTime';
import { isAuthNetworkError } from '@/lib/network/isNetworkError';

import { emitSessionRefused } from './sessionRefusedEvent';
import { Storage } from './Storage';
import { userPool } from './userPool';
import { watchSignOut } from './watchSignOut';

declare module 'amazon-cognito-identity-js' {
  interface CognitoUserSession {
    /** How far the phone's clock was ahead of the token's time when the token came, in seconds. */
    getClockDrift(): number;
    /** How far it is now: that, and the token's age. */
    calculateClockDrift(): number;
  }
}

/** Then nobody knows the token's age. It would look new long after the backend has begun to refuse it. */
const wasClockSetBack = (session: CognitoUserSession) =>
  session.calculateClockDrift() < session.getClockDrift();

async function restoreUser(): Promise<CognitoUser> {
  await Storage.sync().catch((cause) => {
    throw new Error('No connection to the stored tokens', { cause });
  });
  const username = userPool.getCurrentUser()?.getUsername();
  if (!username) throw new Error('The user is not authenticated');
  const user = new CognitoUser({ Username: username, Pool: userPool, Storage: Storage.forThisSignIn() });
  const session = new Promise<void>((resolve, reject) => {
    const end = (error: Error | null) => (error ? reject(error) : resolve());
    user.getSession((error: Error | null, found: CognitoUserSession | null) => {
      if (found && wasClockSetBack(found)) user.refreshSession(found.getRefreshToken(), end);
      else end(error);
    });
  });
  await answerInTime(session);
  return user;
}

let running: { user: Promise<CognitoUser>; isStillSignedIn: () => boolean } | undefined;

/** The member as the sign-in service knows them, with a token that is still valid. All who ask at once share one refresh. */
export async function getAuthenticatedUser(): Promise<CognitoUser> {
  if (running?.isStillSignedIn()) return running.user;
  const mine = { user: restoreUser(), isStillSignedIn: watchSignOut() };
  running = mine;
  try {
    return await mine.user;
  } catch (error) {
    if (mine.isStillSignedIn() && !isAuthNetworkError(error)) emitSessionRefused();
    throw error;
  } finally {
    if (running === mine) running = undefined;
  }
}
