import '@/platform/signInArithmetic';
import { CognitoUserPool } from 'amazon-cognito-identity-js';

import {
  AWS_USER_POOL_ENDPOINT,
  AWS_USER_POOL_ID,
  AWS_USER_POOL_MOBILE_CLIENT_ID,
} from '@/constants/environment';

import { Storage } from './Storage';

type Request = (operation: string, input: object, callback: (error: unknown, data?: unknown) => void) => void;

declare module 'amazon-cognito-identity-js' {
  interface CognitoUserPool {
    client: { request: Request; requestWithRetry: Request };
  }
}

export const userPool = new CognitoUserPool({
  UserPoolId: AWS_USER_POOL_ID,
  ClientId: AWS_USER_POOL_MOBILE_CLIENT_ID,
  endpoint: AWS_USER_POOL_ENDPOINT || undefined,
  Storage,
});

const { client } = userPool;
const request = client.request.bind(client);

export const NO_ANSWER = 'Network error: check your connection and try again.';

const REFUSALS = [
  'NotAuthorizedException',
  'PasswordResetRequiredException',
  'UserNotConfirmedException',
  'UserNotFoundException',
];
const codeOf = (error: unknown) => (error instanceof Error && 'code' in error ? String(error.code) : '');

/** When the service is down, the library fails with whatever its page did to the parser. Here that gets a name. */
const naming =
  (isAnswer: (code: string) => boolean): Request =>
  (operation, input, callback) =>
    request(operation, input, (error, data) => {
      const isOutage = error && !isAnswer(codeOf(error));
      callback(isOutage ? new Error(NO_ANSWER) : error, data);
    });

client.request = naming((code) => code !== '' && code !== 'NetworkError');
// This one renews and revokes tokens. Only a refusal ends a session, and it is final: the library would repeat it.
client.requestWithRetry = naming((code) => REFUSALS.includes(code));
