/*
 * Renders the hook without a session, signs in afterwards, and checks that the hook's own retry
 * finds the token.
 */
import { act, renderHook } from '@testing-library/react-native';

import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { useAuthToken } from './useAuthToken';

withStandIn();

test('a chat that opened before there was a token gets it later, without being opened anew', async () => {
  // These three stay real so that promises can settle while the test moves the timers by hand.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const { result } = renderHook(() => useAuthToken());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current.authToken).toBeNull();
  await signInWithPassword('ann@example.com', 'sample-password');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.authToken).toBeTruthy();
});
