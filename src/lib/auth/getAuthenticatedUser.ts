import { CognitoUser } from 'amazon-cognito-identity-js';

import { answerInTime } from '@/lib/network/answerInTime';

import { Storage } from './Storage';
import { userPool } from './userPool';
import { watchSignOut } from './watchSignOut';

async function restoreUser(): Promise<CognitoUser> {
  await Storage.sync().catch((cause) => {
    throw new Error('No connection to the stored tokens', { cause });
  });
  const username = userPool.getCurrentUser()?.getUsername();
  if (!username) throw new Error('The user is not authenticated');
  const user = new CognitoUser({ Username: username, Pool: userPool, Storage: Storage.forThisSignIn() });
  const session = new Promise<void>((resolve, reject) => {
    user.getSession((error: Error | null) => (error ? reject(error) : resolve()));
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
  } finally {
    if (running === mine) running = undefined;
  }
}
