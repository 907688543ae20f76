/*
 * Checks the time limit of customFetch with a mocked fetch and fake timers: it covers the wait for
 * an answer to begin, not the answer itself.
 */
import { renderHook } from '@testing-library/react-native';

import { MINUTE_MS } from '@/lib/dateHelper/units';

import { useChatFetch } from './useChatFetch';

const request = jest.spyOn(globalThis, 'fetch');
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const ask = (signal: AbortSignal) =>
  renderHook(() =>
    useChatFetch(
      async () => null,
      () => null,
    ),
  ).result.current.customFetch('https://api.test/chat', { signal });

test('a question whose answer does not begin within two minutes fails, and does not arrive any more', async () => {
  // Never settles, so only the limit can end this call.
  request.mockReturnValue(new Promise(() => {}));
  // Caught before the clock moves, or the rejection would find no handler.
  const failure = ask(new AbortController().signal).catch(String);
  await jest.advanceTimersByTimeAsync(2 * MINUTE_MS);
  expect(await failure).toContain('Network request failed');
  expect(request.mock.lastCall?.[1]?.signal?.aborted).toBe(true);
});

test('an answer that has begun has no limit, and can still be ended', async () => {
  request.mockResolvedValue(new Response());
  const chat = new AbortController();
  await ask(chat.signal);
  const signal = request.mock.lastCall?.[1]?.signal;
  await jest.advanceTimersByTimeAsync(10 * MINUTE_MS);
  expect(signal?.aborted).toBe(false);
  chat.abort();
  // The signal given to fetch still follows the chat's own after the answer has begun.
  expect(signal?.aborted).toBe(true);
});
