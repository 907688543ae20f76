/*
 * Runs sign-in, refresh and sign-out against an imitated service and checks which errors count as
 * an outage, which end the session, and that neither a late refresh nor a changed clock leaves a
 * wrong token in use.
 */
import { isAuthNetworkError } from '@/lib/network/isNetworkError';
import { delay } from '@/lib/promiseHelper';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { getAuthenticatedUser } from './getAuthenticatedUser';
import { signInWithPassword } from './signInWithPassword';
import { signOutOfUserPool } from './signOutOfUserPool';

const standIn = withStandIn({ accessTokenSeconds: 1 });
const signIn = async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  // Outlasts the token's one second, so the next call has to refresh.
  await delay(1100);
};
/**
 * Gives the error as a value, or 'none' when the user was found.
 */
const failure = () =>
  getAuthenticatedUser().then(
    () => 'none',
    (error) => error,
  );

test('only a refusal, or no tokens, speaks against the member', async () => {
  expect(isAuthNetworkError(await failure())).toBe(false);

  await signIn();
  for (const outage of [
    { offline: true },
    { status: 503 },
    { status: 500, code: 'InternalErrorException' },
  ]) {
    standIn().fail({ on: 'InitiateAuth', ...outage });
    expect(isAuthNetworkError(await failure())).toBe(true);
  }
  // The outages did not end the session: the same refresh token still works.
  expect(await failure()).toBe('none');

  await delay(1100);
  standIn().revokeAll();
  expect(isAuthNetworkError(await failure())).toBe(false);
});

test('a refresh that ends after the sign-out brings nothing back, and the service being away keeps nothing here', async () => {
  await signIn();
  standIn().fail({ on: 'InitiateAuth', delayMs: 300 });
  standIn().fail({ on: 'RevokeToken', offline: true });
  const refresh = failure();
  // The sign-out falls within the 300 ms that the refresh takes.
  await delay(50);
  await expect(signOutOfUserPool()).rejects.toThrow('Network error');
  await refresh;
  expect(await failure()).toHaveProperty('message', 'The user is not authenticated');
});

test('a clock that was a day ahead and is right again does not keep an expired token in use', async () => {
  const now = Date.now();
  atTime(now + 24 * 3_600_000);
  await signIn();
  atTime(now);
  // Only requests from here on count; the sign-in has made its own.
  const before = standIn().requests.length;
  expect(await failure()).toBe('none');
  // By the clock alone the token would look new, so one refresh shows that the drift was compared.
  expect(standIn().requests.slice(before)).toMatchObject([{ name: 'InitiateAuth' }]);
});
