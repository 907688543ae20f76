import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { ProgramType } from '@/data/gql/enums';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { withStandIn } from '@test/withStandIn';

import { fetchHabitTargets } from './fetchHabitTargets';
import { selectIsEditing, useHabitsConfigDraftStore } from './habits-config-draft/store';
import { useSaveHabitChanges } from './useSaveHabitChanges';

const standIn = withStandIn();
const draft = useHabitsConfigDraftStore.getState;

async function getLoops() {
  // A stale time of zero asks the backend again, so the loops are not read from what the phone has
  // cached.
  const targets = await fetchHabitTargets(getTodaysDateFormatted(), { staleTime: 0 });
  return targets
    .toSorted((one, other) => (one.priority ?? 0) - (other.priority ?? 0))
    .map(({ metricType, priority }) => `${priority} ${metricType}`);
}

test('a new habit takes the last place, and a change that could not be saved can be saved again', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  expect(await getLoops()).toEqual(['1 total_protein', '2 total_fiber', '3 step_count']);
  const { result, unmount } = renderHook(useSaveHabitChanges, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  // What it saves is in the store, whatever becomes of the screen.
  unmount();
  draft().startHabitEdit();
  // Removing the first loop moves the other two up: fiber from 2 to 1 and steps from 3 to 2. That
  // leaves place 3 for the new habit.
  draft().deselectHabit('total_protein');
  draft().selectHabit('exercise_duration', 1_800_000);

  // Only the first ConfigureTarget is refused, so the second save below succeeds with the same
  // draft.
  standIn().fail({ on: 'ConfigureTarget', status: 500, times: 1 });
  await expect(result.current.saveHabitChanges()).rejects.toThrow('500');
  // The draft must outlast the failure, as the second save has nothing else to work from.
  expect(selectIsEditing(draft())).toBe(true);

  await result.current.saveHabitChanges();
  expect(selectIsEditing(draft())).toBe(false);
  expect(await getLoops()).toEqual(['1 total_fiber', '2 step_count', '3 exercise_duration']);
});

test('the program that the member follows does not begin anew, also when the phone has not heard of it', async () => {
  const { result } = renderHook(useSaveHabitChanges, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  draft().startProgramChange(ProgramType.WeightManagement, { seedHabits: { total_fiber: 25 } });
  await result.current.saveHabitChanges();
  // The save asks the backend for the active program before it sets one. It finds the same type
  // there, so no SetGoal may be sent.
  expect(standIn().requests.map(({ name }) => name)).not.toContain('SetGoal');
});
