/*
 * Checks that the onboarding loader keeps asking who the member is through a run of refusals,
 * instead of treating a finished member as new.
 */
import { createActor, waitFor } from 'xstate';

import { withStandIn } from '@test/withStandIn';

import { StartupMachine } from './StartupMachine';

jest.mock('@/lib/promiseHelper', () => ({
  ...jest.requireActual('@/lib/promiseHelper'),
  // Removes the growing pauses between attempts but still yields to the event loop.
  delay: () => new Promise((resolve) => setTimeout(resolve, 0)),
}));

const standIn = withStandIn();

test('a member of years is not taken for a new one while the backend refuses to answer', async () => {
  standIn().fail({ on: 'GetMe', status: 503, times: 12 });
  const actor = createActor(StartupMachine).start();
  actor.send({ type: 'LOG_IN' });
  actor.send({ type: 'SUBMIT_CREDS', email: 'ann@example.com', password: 'sample-password' });
  await waitFor(actor, (state) => state.matches('Complete'));
  // Twelve refusals and the one answer that ends the loop.
  expect(standIn().requests.filter(({ name }) => name === 'GetMe')).toHaveLength(13);
});
