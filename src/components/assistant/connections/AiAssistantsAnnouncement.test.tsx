/*
 * Checks that the announcement stays away until the onboarding answer says `isComplete`, and that
 * a task which is still `NotAvailable` does not hold it back after that. The test logs in, fetches
 * the real shape of the onboarding answer, and then writes changed copies of it straight into the
 * query cache that the component reads.
 */
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { OnboardingTaskStatus } from '@/data/gql/enums';
import { getOnboardingTasksQuery } from '@/data/onboarding-tasks/getOnboardingTasksQuery';
import { ONBOARDING_TASKS_QUERY_KEY } from '@/data/onboarding-tasks/refetchOnboardingTasks';
import { doLogin } from '@/data/start-up/doLogin';
import { MeProvider } from '@/data/user/MeProvider';
import type { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { FlagsContext } from '@/lib/feature-flags/FeatureFlagsContext';
import { flagFallbacks } from '@/lib/feature-flags/flagFallbacks';
import { withStandIn } from '@test/withStandIn';

import { AiAssistantsAnnouncement } from './AiAssistantsAnnouncement';

jest.mock('@/data/start-up/useMatchesState', () => ({ useMatchesState: () => true }));
// Shows its children as soon as `isVisible` is true and calls none of the sheet's handlers, so the
// test depends on the conditions for showing alone.
jest.mock('@/design-system/sheets/BottomSheetModal', () => ({
  BottomSheetModal: ({ children, isVisible }: React.ComponentProps<typeof BottomSheetModal>) =>
    isVisible ? children : null,
}));

const standIn = withStandIn();

const DAY_MS = 24 * 60 * 60_000;
const FLAGS = {
  ...flagFallbacks,
  mobile_ai_assistants_announcement_20261008: true,
  new_user_onboarding_tasks_enabled_release_20260219: true,
};

test('members are invited once the backend counts them as set up, though a task is still locked', async () => {
  standIn().world.written.begun -= 30 * DAY_MS;
  await doLogin('ben@example.com', 'sample-password');
  const answer = await getOnboardingTasksQuery();
  // Index 0 is falsy, so the first task is locked and the others are completed. Both calls of
  // `know` use these same tasks, which leaves `isComplete` as the only difference between them.
  const tasks = answer?.tasks.map((task, index) => ({
    ...task,
    status: index ? OnboardingTaskStatus.Completed : OnboardingTaskStatus.NotAvailable,
  }));
  const know = (isComplete: boolean) =>
    queryClient.setQueryData(ONBOARDING_TASKS_QUERY_KEY, { ...answer, tasks, isComplete });
  know(false);
  render(
    <FlagsContext value={FLAGS}>
      <QueryClientProvider client={queryClient}>
        <MeProvider>
          <NavigationContainer>
            <AiAssistantsAnnouncement />
          </NavigationContainer>
        </MeProvider>
      </QueryClientProvider>
    </FlagsContext>,
  );
  // The announcement also waits for the connections, so a missing text would prove nothing while
  // they load. The request and the refetch get that out of the way before the text is looked for.
  await waitFor(() => expect(standIn().requests).toContainEqual({ name: 'AiAssistantConnections' }));
  await act(() => queryClient.refetchQueries({ queryKey: ['aiAssistants'] }));
  expect(screen.queryByText('Connect an assistant')).toBeNull();
  act(() => void know(true));
  await screen.findByText('Connect an assistant');
});
