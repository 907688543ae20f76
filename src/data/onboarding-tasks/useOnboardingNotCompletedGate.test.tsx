/*
 * Runs the gate hook inside its real providers, after a login, and changes its input by writing
 * task lists straight into the query cache. The hook reads the same queryClient, so each written
 * list shows up as its next result. The alert is mocked, so its text can be checked without a
 * dialog.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';
import { doLogin } from '@/data/start-up/doLogin';
import { MeProvider } from '@/data/user/MeProvider';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { delay } from '@/lib/promiseHelper';
import { alert } from '@/platform/alert';
import { withStandIn } from '@test/withStandIn';

import type { getOnboardingTasksQuery } from './getOnboardingTasksQuery';
import { ONBOARDING_TASKS_QUERY_KEY } from './refetchOnboardingTasks';
import { useOnboardingNotCompletedGate } from './useOnboardingNotCompletedGate';

jest.mock('@/platform/alert');
withStandIn();

const { ConfigureProgram, LearnTheBasics, PersonalDetails } = OnboardingTaskType;
const { Available, Completed, Skipped } = OnboardingTaskStatus;

type Tasks = Awaited<ReturnType<typeof getOnboardingTasksQuery>>;

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <MeProvider>
      <FeatureFlagsContextProvider>{children}</FeatureFlagsContextProvider>
    </MeProvider>
  </QueryClientProvider>
);

test('habits stay closed until both tasks that they need are done, and the alert names the first', async () => {
  await doLogin('ben@example.com', 'sample-password');
  const { result } = renderHook(useOnboardingNotCompletedGate, { wrapper });
  const read = () => queryClient.getQueryData<Tasks>(ONBOARDING_TASKS_QUERY_KEY)?.tasks ?? [];
  // The first answer must be in before the cache is overwritten, for it supplies the sample and
  // could otherwise replace a written list.
  await waitFor(() => expect(read()).not.toEqual([]));
  const [sample] = read();
  const namesFor = async (...tasks: [OnboardingTaskType, OnboardingTaskStatus][]) => {
    await act(async () => {
      // Each task copies the sample's other fields and takes its type as title, so the expected
      // title is simply the type. The list keeps the order of the arguments.
      queryClient.setQueryData(ONBOARDING_TASKS_QUERY_KEY, (all: Tasks) => ({
        ...all,
        tasks: tasks.map(([type, status]) => ({ ...sample, type, status, title: type })),
      }));
      // React Query tells its observers in a later timer task; waiting inside act lets the hook
      // render with the new list.
      await delay(0);
    });
    return result.current.gatedTaskTitle;
  };
  // Both are missing, so the order of the list decides which one is named.
  expect(await namesFor([ConfigureProgram, Available], [PersonalDetails, Available])).toBe(ConfigureProgram);
  // Skipped is not Completed, so a task put off still keeps the gate closed.
  expect(await namesFor([PersonalDetails, Completed], [ConfigureProgram, Skipped])).toBe(ConfigureProgram);
  result.current.showGateAlert();
  expect(alert).toHaveBeenCalledWith(
    'Complete your setup first',
    `Complete the "${ConfigureProgram}" task to unlock this feature.`,
    expect.anything(),
  );
  expect(await namesFor([PersonalDetails, Completed], [ConfigureProgram, Completed])).toBeUndefined();
  // LearnTheBasics is open, but the gate does not require it.
  expect(await namesFor([LearnTheBasics, Available])).toBeUndefined();
  expect(result.current.isGated).toBe(false);
});
