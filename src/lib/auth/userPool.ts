import '@/platform/signInArithmetic';
import { CognitoUserPool } from 'amazon-cognito-identity-js';

import {
  AWS_USER_POOL_ENDPOINT,
  AWS_USER_POOL_ID,
  AWS_USER_POOL_MOBILE_CLIENT_ID,
} from '@/constants/environment';

import { authStorage } from './authStorage';

export const userPool = new CognitoUserPool({
  UserPoolId: AWS_USER_POOL_ID,
  ClientId: AWS_USER_POOL_MOBILE_CLIENT_ID,
  endpoint: AWS_USER_POOL_ENDPOINT || undefined,
  Storage: authStorage,
});

// The library repeats a refused refresh for seconds; a refusal is final, and the caller handles a lost connection.
const { client } = userPool as unknown as { client: { request: unknown; requestWithRetry: unknown } };
client.requestWithRetry = client.request;
