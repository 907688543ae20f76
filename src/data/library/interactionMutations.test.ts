/*
 * Runs the library mutations against a test backend that delays, refuses or drops chosen
 * operations, and checks how the records end up. A mutation changes the cached list before it
 * sends, so most expectations read that list with `readQuery`; the test of two quick bookmark
 * writes asks the backend instead.
 */
import { cacheClient } from '@/data/backend/cacheClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import { UserLibraryContentInteractions } from './graphql/UserLibraryContentInteractions';
import { interactionMutations } from './interactionMutations';

const standIn = withStandIn();
const query = UserLibraryContentInteractions;

test('a visit that is not saved takes back no bookmark made meanwhile', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  // The list has to be in the cache first: a change to a list that was never read is dropped.
  await cacheClient.query({ query });
  const variables = { slug: 'eat-carbs-last' };
  const known = () =>
    cacheClient
      .readQuery({ query })
      ?.userLibraryContentInteractions.find(({ slug }) => slug === variables.slug);
  // The 500 ms keep the visit open while the bookmark is made.
  standIn().fail({ on: 'upsertUserLibraryContentInteractionsRecordViewed', delayMs: 500, status: 500 });
  const visit = interactionMutations.upsertUserLibraryContentInteractionsRecordViewed({ variables });
  // Caught right away, since the visit fails while the test still waits for the bookmark, and that
  // would be an unhandled rejection.
  const refusal = visit.catch(String);
  // Needs no wait: the mutation shows its change before its first `await`.
  expect(known()).toMatchObject({ viewedAt: expect.any(String), bookmarkedAt: null });
  await interactionMutations.upsertUserLibraryContentInteractionsRecordBookmark({ variables });
  expect(await refusal).toContain('500');
  // The failed visit puts back `viewedAt` alone, so the bookmark made after it stays.
  expect(known()).toMatchObject({ viewedAt: null, bookmarkedAt: expect.any(String) });
});

test('a bookmark that was kept shows, though its answer was lost', async () => {
  const variables = { slug: 'walk-after-meals' };
  await cacheClient.query({ query });
  standIn().fail({
    on: 'upsertUserLibraryContentInteractionsRecordBookmark',
    afterWork: true,
    offline: true,
  });
  // Has no catch, so the test also fails if the lost answer reaches the caller as an error.
  await interactionMutations.upsertUserLibraryContentInteractionsRecordBookmark({ variables });
  const known = () => cacheClient.readQuery({ query })?.userLibraryContentInteractions;
  // The mutation does not wait for the read that follows it, so this looks up to 50 times, 20 ms
  // apart.
  for (let wait = 0; wait < 50 && !known()?.some(({ slug }) => slug === variables.slug); wait++)
    await delay(20);
  expect(known()).toContainEqual(expect.objectContaining({ ...variables, bookmarkedAt: expect.any(String) }));
});

test('a bookmark taken back at once stays taken back, also when its first write is slow', async () => {
  const variables = { slug: 'sleep-and-glucose' };
  standIn().fail({ on: 'upsertUserLibraryContentInteractionsRecordBookmark', delayMs: 500 });
  // Both start before either is answered; the removal must reach the backend second.
  await Promise.all([
    interactionMutations.upsertUserLibraryContentInteractionsRecordBookmark({ variables }),
    interactionMutations.removeUserLibraryContentInteractionsRecordBookmark({ variables }),
  ]);
  const { data } = await cacheClient.query({ query, fetchPolicy: 'network-only' });
  expect(data.userLibraryContentInteractions).toContainEqual(
    expect.objectContaining({ ...variables, bookmarkedAt: null }),
  );
});

test('a thumb that was pressed and pressed back shows as the backend has it when neither press got through', async () => {
  const variables = { slug: 'sleep-and-glucose' };
  // A record in which all is null leaves the cached list, so a missing one counts as no rating.
  const rating = () =>
    cacheClient
      .readQuery({ query })
      ?.userLibraryContentInteractions.find(({ slug }) => slug === variables.slug)?.rating ?? null;
  await cacheClient.query({ query });
  standIn().fail({ on: '*', offline: true, delayMs: 50, times: 4 });
  const presses = [
    interactionMutations.upsertUserLibraryContentInteractionsRecordRating({
      variables: { ...variables, rating: 1 },
    }),
    interactionMutations.removeUserLibraryContentInteractionsRecordRating({ variables }),
  ];
  await Promise.allSettled(presses);
  // The second press finds 1 in the cache, but that was only shown. Both presses share a key, so
  // the null noted before the first is what comes back, not 1.
  expect(rating()).toBeNull();
});
