/*
 * Runs the analytics service first without a client and then with one, to show that nothing kept
 * for one member reaches the next.
 */
import { analyticsStore } from './analyticsStore';
import { posthog } from './posthog';
import { PosthogClient } from './PosthogClient';

test('a sign-out forgets the member also while analytics are switched off', () => {
  analyticsStore.set('distinct_id', '"id-of-ann"');
  posthog.capture('What Ann did');
  // With no client set, this empties the store itself and starts a new waiting list, so Ann's
  // event is gone before Ben's comes.
  posthog.reset();
  expect(analyticsStore.getAllKeys()).toEqual([]);

  const client = new PosthogClient();
  const capture = jest.spyOn(client, 'capture').mockReturnValue();
  posthog.capture('What Ben did');
  posthog.setClient(client);
  expect(capture.mock.calls.map(([event]) => event)).toEqual(['What Ben did']);
});
