/*
 * Checks that fetchResponses leaves out an answer that has text but no number, and still returns
 * the rest of the day unchanged and in the same order. The day is read, a text-only answer to an
 * existing question is written through the backend client, and the day is read again.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { SUPPORTED_CHECK_IN_TYPES } from './checkInKinds';
import { CheckInCreateResponseV2 } from './graphql/CheckInCreateResponseV2';
import { fetchResponses } from './useCheckInResponses';

const NOW = new Date('2025-06-18T12:00').getTime();
withStandIn({ now: () => NOW });

test('an answer without a number does not take the others of its day with it', async () => {
  atTime(NOW);
  await signInWithPassword('ann@example.com', 'sample-password');
  const fetchToday = () => fetchResponses(['2025-06-18'], SUPPORTED_CHECK_IN_TYPES);
  // The day must already hold an answer: its ids are borrowed for the new one, and without it the
  // destructuring below throws.
  const [first, ...others] = await fetchToday();
  const { checkInId, questionId } = first!;
  await graphqlRequestClient.request(CheckInCreateResponseV2, {
    input: { checkInId, questionId, submittedAt: NOW, textAnswer: 'Felt well' },
  });
  expect(await fetchToday()).toEqual([first, ...others]);
});
