/*
 * Checks that no request waits forever, whether the connection gives no answer at all or breaks
 * off within the body. Fetch is replaced and the clock is simulated, so two minutes pass at once.
 */
import { VanityMetricsDocument } from '@/data/gql/graphql';
import { getMe } from '@/data/user/getMe';
import { nutritionixClient } from '@/lib/food-database/nutritionixClient';
import { updateNutritionixUserId } from '@/lib/food-database/remoteUserId';
import { getStory } from '@/lib/storyblok/client';

import { cacheClient } from './cacheClient';

jest.mock('@/lib/auth/getAccessToken', () => ({ getAccessToken: async () => 'token' }));
beforeEach(() => void jest.useFakeTimers());

test('a request on a lost connection ends, and does not arrive later', async () => {
  const sent = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  // The handler is attached before the clock moves, or the rejection would go unhandled.
  const failure = getMe().catch((error) => error.message);
  await jest.advanceTimersByTimeAsync(121_000);
  expect(await failure).toBe('Network request failed');
  expect(sent.mock.calls[0]?.[1]?.signal?.aborted).toBe(true);
});

test.each([
  ['the backend', getMe],
  ['the backend, to the cache', () => cacheClient.query({ query: VanityMetricsDocument })],
  ['the food database', () => nutritionixClient.getFoodDetailsForNaturalInput('egg')],
  ['the CMS', () => getStory('lessons/sleep')],
])('an answer of %s that breaks off ends, too', async (_, ask) => {
  updateNutritionixUserId(1);
  // The headers arrive, but a stream without a source neither delivers anything nor closes, so
  // reading the body never finishes.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(new ReadableStream()));
  const ended = jest.fn();
  ask().then(ended, ended);
  await jest.advanceTimersByTimeAsync(121_000);
  expect(ended).toHaveBeenCalledWith(expect.any(Error));
});
