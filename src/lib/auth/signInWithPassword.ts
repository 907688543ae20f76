import { AuthenticationDetails, CognitoUser } from 'amazon-cognito-identity-js';

import { Storage } from './Storage';
import { userPool } from './userPool';

/** Rejects with the service's own words. */
export async function signInWithPassword(username: string, password: string): Promise<CognitoUser> {
  await Storage.sync().catch(() => undefined); // An unread earlier sign-in does not matter to a new one.
  const user = new CognitoUser({ Username: username, Pool: userPool, Storage: Storage.forThisSignIn() });
  await new Promise((resolve, reject) => {
    user.authenticateUser(new AuthenticationDetails({ Username: username, Password: password }), {
      onSuccess: resolve,
      onFailure: reject,
      newPasswordRequired: () => reject(new Error('Please reset your password first.')),
    });
  });
  return user;
}
