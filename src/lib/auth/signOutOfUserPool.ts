import { Storage } from './Storage';
import { userPool } from './userPool';

/** The tokens leave the phone first; the service, which may be out of reach, is told after that. */
export async function signOutOfUserPool(): Promise<void> {
  const ClientId = userPool.getClientId();
  const username = userPool.getCurrentUser()?.getUsername();
  const Token = Storage.getItem(`CognitoIdentityServiceProvider.${ClientId}.${username}.refreshToken`);
  await Storage.forget();
  if (!Token) return;
  await new Promise<void>((resolve, reject) => {
    userPool.client.requestWithRetry('RevokeToken', { Token, ClientId }, (error) =>
      error ? reject(error) : resolve(),
    );
  });
}
