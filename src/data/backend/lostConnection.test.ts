import { getMe } from '@/data/user/getMe';

jest.mock('@/lib/auth/getAccessToken', () => ({ getAccessToken: async () => 'token' }));

test('a request on a lost connection ends, and does not arrive later', async () => {
  jest.useFakeTimers();
  const sent = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  const failure = getMe().catch((error) => error.message);
  await jest.advanceTimersByTimeAsync(121_000);
  expect(await failure).toBe('Network request failed');
  expect(sent.mock.calls[0]?.[1]?.signal?.aborted).toBe(true);
});
