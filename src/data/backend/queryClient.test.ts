/*
 * Follows the query client through saves and restarts, and through changes that come during a
 * load. A restart is played by a second, empty QueryClient that restores from the same persister.
 * Tests of persistence therefore run in the order set data, save, wait, restart; the wait of 1.1
 * seconds leaves time for a write that follows the save call.
 */
import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { persistQueryClientRestore, persistQueryClientSave } from '@tanstack/react-query-persist-client';

import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { delay } from '@/lib/promiseHelper';

import { clearQueryCache, persistOptions, queryClient } from './queryClient';

const save = () => persistQueryClientSave({ queryClient, ...persistOptions });
async function restart() {
  const next = new QueryClient();
  await persistQueryClientRestore({ queryClient: next, ...persistOptions });
  return next;
}

test('a query that runs while the app ends takes nothing from the others, and a cleared cache stays empty', async () => {
  queryClient.setQueryData(['me'], { me: 'Ann' });
  // The promise never settles, so this query is still pending when the save takes place.
  void queryClient.prefetchQuery({ queryKey: ['slow'], queryFn: () => new Promise(() => {}) });
  await save();
  await delay(1100);
  const restarted = await restart();
  expect(restarted.getQueryData(['me'])).toEqual({ me: 'Ann' });
  expect(restarted.getQueryState(['slow'])?.fetchStatus).toBe('idle');

  // The clearing follows the save directly. A write that is still waiting must not bring the old
  // data back afterwards.
  await save();
  await clearQueryCache();
  await delay(1100);
  expect((await restart()).getQueryCache().getAll()).toEqual([]);
});

test('what was kept is shown after a start, and read again: it can be from before the last save', async () => {
  queryClient.setQueryData(['program'], 'Sleep');
  await save();
  await delay(1100);
  const restarted = await restart();
  expect(restarted.getQueryData(['program'])).toBe('Sleep');
  // Data younger than five minutes would normally be returned without a request. That "Heart" is
  // read shows that restored data counts as stale whatever its age.
  const read = { queryKey: ['program'], queryFn: () => 'Heart', staleTime: 300_000 };
  expect(await restarted.fetchQuery(read)).toBe('Heart');
});

test('an answer that repeats what is kept is not written again, a new one is', async () => {
  const writeAnswer = async (steps: number) => {
    queryClient.setQueryData(['steps'], { steps });
    await save();
    await delay(1100);
    return (await persistOptions.persister.restoreClient())?.timestamp;
  };
  const written = await writeAnswer(1);
  // Each save carries a new timestamp, so an unchanged one proves that the second save did not
  // reach the storage.
  expect(await writeAnswer(1)).toBe(written);
  expect(await writeAnswer(2)).toBeGreaterThan(written ?? 0);
});

test('answers about days that are long over do not outlast a restart', async () => {
  await clearQueryCache();
  const today = getTodaysDateFormatted();
  // The keys name the day before yesterday, yesterday and today. Only the first is dropped, since
  // yesterday still counts as current, hence the slice(1) below.
  const keys = [-2, -1, 0].map((days) => ['checkIns', [shiftClientDate(today, days)]]);
  for (const key of keys) queryClient.setQueryData(key, []);
  await save();
  await delay(1100);
  const kept = (await restart()).getQueryCache().getAll();
  expect(kept.map(({ queryKey }) => queryKey)).toEqual(keys.slice(1));
});

test.each(['first', 'second'])('a change during the %s try of a first load shows', async (tryNumber) => {
  let stored: string | undefined = tryNumber === 'first' ? 'before' : undefined;
  const queryFn = async () => {
    // The answer is fixed when the request starts, 20 ms before it arrives, as with a backend that
    // reads before a change is made.
    const answer = stored;
    await delay(20);
    if (!answer) throw new Error('No answer');
    return answer;
  };
  const queryKey = ['goal', tryNumber];
  const options = { queryKey, queryFn, staleTime: 300_000, retry: false };
  const view = new QueryObserver(queryClient, options);
  const close = view.subscribe(() => {});
  // The first try finds nothing stored and has failed after 20 ms. The refetch is then still a
  // first load, as there is no data yet.
  if (tryNumber === 'second') {
    await delay(50);
    stored = 'before';
    void view.refetch();
  }
  stored = 'after';
  // The load under way has already taken "before" and goes on after the invalidation. Only a
  // further load can bring "after", and the 100 ms leave room for both.
  void queryClient.invalidateQueries({ queryKey });
  await delay(100);
  expect(view.getCurrentResult().data).toBe('after');
  close();
});
