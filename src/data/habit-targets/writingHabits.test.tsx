import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { resetMemberData } from '@/lib/memberData';
import { withStandIn } from '@test/withStandIn';

import { getCachedHabitConfigurations, getCachedHabitTargets } from './cachedHabits';
import { fetchHabitTargets } from './fetchHabitTargets';
import type { HabitAttainment } from './habitHistory';
import { useConfigureHabit } from './useConfigureHabit';
import { useHabitHistoryStore } from './useHabitHistoryStore';

const standIn = withStandIn();
const today = getTodaysDateFormatted();

/** The write goes on when its screen has gone, as it does for a member in a hurry. */
function openAndLeave() {
  // The result still holds the function of the last render after the unmount, so the write starts
  // with no mounted hook to carry it.
  const { result, unmount } = renderHook(useConfigureHabit, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  unmount();
  return result.current.mutateAsync;
}

// Old data goes first, then the member signs in, and today's targets are loaded last. The tests
// need them in the cache, as they compare with them or expect a write to change them.
beforeEach(async () => {
  queryClient.clear();
  await resetMemberData();
  await signInWithPassword('ann@example.com', 'sample-password');
  await fetchHabitTargets(today);
});

test('a new target holds for the backend, with the priority that the habit had', async () => {
  await openAndLeave()({ metric: 'step_count', target: 12_000 });
  // With a stale time of 0 the cached targets do not count as fresh, so the answer comes from the
  // backend.
  const saved = await fetchHabitTargets(today, { staleTime: 0 });
  // The write named no priority, so the 3 has to come from the habit as it was.
  expect(saved.find(({ metricType }) => metricType === 'step_count')).toMatchObject({
    targetValue: 12_000,
    priority: 3,
  });
});

test('a recommended target that is no whole number can be saved', async () => {
  await openAndLeave()({ metric: 'total_protein', target: 84.6 });
  const saved = await fetchHabitTargets(today, { staleTime: 0 });
  // The 84.6 is saved as the nearest whole number.
  expect(saved.find(({ metricType }) => metricType === 'total_protein')?.targetValue).toBe(85);
});

test('a target that the backend refuses is taken back everywhere', async () => {
  const before = getCachedHabitConfigurations();
  standIn().fail({ on: 'ConfigureTarget', status: 500 });
  const write = openAndLeave()({ metric: 'step_count', target: 99, skipInvalidation: true });
  // The caller has to hear of the refusal too, although everything is taken back.
  await expect(write).rejects.toThrow('500');
  expect(getCachedHabitConfigurations()).toEqual(before);
  // The refused write must not leave an entry for the day behind.
  expect(useHabitHistoryStore.getState().habitProgressByDay.has(today)).toBe(false);
});

test('a target whose answer was lost is no failure', async () => {
  // Here the backend saves the target and only its answer fails, so the write has to find out that
  // it succeeded instead of taking the target back.
  standIn().fail({ on: 'ConfigureTarget', status: 502, afterWork: true });
  await openAndLeave()({ metric: 'step_count', target: 9000, skipInvalidation: true });
  expect(getCachedHabitTargets(today)).toContainEqual(expect.objectContaining({ targetValue: 9000 }));
});

test('a goal without a ring leaves the rings as they are', async () => {
  const before = getCachedHabitConfigurations();
  // Builds a ring for each habit that has one, with no progress yet, so that the store holds
  // something that the write could wrongly change.
  const rings = Object.entries(before).map(
    ([metric, goal]) => ({ metric, goal, actual: 0 }) as HabitAttainment,
  );
  useHabitHistoryStore.getState().restoreDay(today, rings);
  await openAndLeave()({ metric: 'water_intake', target: 96, priority: 4, skipInvalidation: true });
  expect(getCachedHabitConfigurations()).toEqual(before);
  expect(useHabitHistoryStore.getState().habitProgressByDay.get(today)).toEqual(rings);
});

test('a list of habits that is not known does not become a list of the new one', async () => {
  // Throws away the targets that were loaded before the test, so the write finds no list to add
  // to.
  queryClient.clear();
  await openAndLeave()({ metric: 'water_intake', target: 96, priority: 3, skipInvalidation: true });
  // A list with just the new habit would pass for the whole set, so both have to stay unknown.
  expect([getCachedHabitTargets(today), getCachedHabitTargets(today, true)]).toEqual([undefined, undefined]);
  expect(useHabitHistoryStore.getState().habitProgressByDay.has(today)).toBe(false);
});
