import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { clearQueryCache, queryClient } from '@/data/backend/queryClient';
import { OnboardingTaskInputStatus, OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';
import { doLogin } from '@/data/start-up/doLogin';
import * as notices from '@/lib/notices';
import { withStandIn } from '@test/withStandIn';

import { refetchOnboardingTasks } from './refetchOnboardingTasks';
import { useOnboardingTaskActions } from './useOnboardingTaskActions';
import { useOnboardingTasks } from './useOnboardingTasks';

const standIn = withStandIn();

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const open = async () => {
  const { result } = renderHook(() => ({ tasks: useOnboardingTasks(), ...useOnboardingTaskActions() }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.tasks).not.toEqual([]));
  return {
    complete: (type: OnboardingTaskType) =>
      act(() => result.current.updateTaskStatus(type, OnboardingTaskInputStatus.Completed)),
    putOff: (type: OnboardingTaskType) =>
      act(() => result.current.updateTaskStatus(type, OnboardingTaskInputStatus.Skipped)),
    // Reads result.current at the time of the call, so it sees the latest render.
    statusOf: (wanted: OnboardingTaskType) =>
      result.current.tasks.find(({ type }) => type === wanted)?.status,
  };
};

beforeAll(() => doLogin('ben@example.com', 'sample-password'));
// The login is shared, but each test loads its list anew.
afterEach(clearQueryCache);

test('a task that was done stays done when an older list arrives after it', async () => {
  const { complete, statusOf } = await open();
  const task = OnboardingTaskType.ConnectHealthData;
  standIn().fail({ on: 'GetOnboardingTasks', afterWork: true, delayMs: 500 });
  // The count before the refetch lets the wait below tell that the older request has gone out
  // before the task is completed.
  const { length } = standIn().requests;
  const older = refetchOnboardingTasks();
  await waitFor(() => expect(standIn().requests.length).toBeGreaterThan(length));
  complete(task);
  await waitFor(() => expect(statusOf(task)).toBe(OnboardingTaskStatus.Completed));
  await act(() => older);
  // Outlasts the delay of 500 ms, so a late list would have arrived before the last check.
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  expect(statusOf(task)).toBe(OnboardingTaskStatus.Completed);
});

test('a finished task is not put off by a press on "Later" that comes right after it', async () => {
  const { complete, putOff, statusOf } = await open();
  const task = OnboardingTaskType.ConciergeSupport;
  complete(task);
  // The first change may still be under way: isDone then finds it among the running mutations and
  // drops this press.
  putOff(task);
  await waitFor(() => expect(statusOf(task)).toBe(OnboardingTaskStatus.Completed));
  // Now the cached list says Completed, which is the other way in which isDone stops the press.
  putOff(task);
  // Loads the list again, so the check covers what the backend has kept and not just the cache.
  await act(() => queryClient.invalidateQueries());
  expect(statusOf(task)).toBe(OnboardingTaskStatus.Completed);
});

test('a task that was saved shows as done, though its answer was lost', async () => {
  const tell = jest.spyOn(notices, 'showNotice');
  const { complete, statusOf } = await open();
  const task = OnboardingTaskType.EnableNotifications;
  standIn().fail({ on: 'UpdateOnboardingTaskStatus', afterWork: true, offline: true });
  complete(task);
  await waitFor(() => expect(statusOf(task)).toBe(OnboardingTaskStatus.Completed));
  // No notice means that onError did not run: the saved status was found in place of the lost
  // answer.
  expect(tell).not.toHaveBeenCalled();
});
