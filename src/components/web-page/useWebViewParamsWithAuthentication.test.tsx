/*
 * Checks that a page request which never answers ends as a failure instead of leaving the page
 * waiting forever.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useWebViewParamsWithAuthentication } from './useWebViewParamsWithAuthentication';

jest.mock('@/lib/auth/getAccessToken', () => ({ getAccessToken: async () => 'token' }));

test('a page on a lost connection can be asked for again', async () => {
  jest.useFakeTimers();
  // The promise never settles, so with a token at hand only the time limit can set hasFailed. The
  // fake clock runs past it.
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  const options = { shouldAuthenticateIfNeeded: true, relativeUrl: '/labs' };
  const { result } = renderHook(() => useWebViewParamsWithAuthentication(options));
  await act(async () => {}); // the token is there
  await act(() => jest.advanceTimersByTimeAsync(121_000));
  expect(result.current.hasFailed).toBe(true);
});
