/*
 * Runs the task screen in a real navigator and query client to check what skipping does. One skip
 * is saved and must move to the next card; a second is made to fail and must leave its card open.
 * The steps build on each other: the later ones need the place and the skipped task that the first
 * skip left behind.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { OnboardingTaskType } from '@/data/gql/enums';
import { doLogin } from '@/data/start-up/doLogin';
import { withStandIn } from '@test/withStandIn';

import { OnboardingTasksV2 } from './OnboardingTasksV2';

const standIn = withStandIn();
/**
 * Typed with the single route of this test, so that initialParams is checked against it.
 */
const Stack = createNativeStackNavigator<{ OnboardingTasksV2: { initialTaskType: OnboardingTaskType } }>();

/**
 * Waits for the element before pressing it, as a card may not be there yet after a load or a move.
 */
const press = async (id: string) => fireEvent.press(await screen.findByTestId(id));

test('a task that is left for later makes way for the next, and one that could not be saved stays', async () => {
  // Comes before the render, so that the screen's first query already belongs to a logged-in
  // member.
  await doLogin('ben@example.com', 'sample-password');
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            component={OnboardingTasksV2}
            initialParams={{ initialTaskType: OnboardingTaskType.ConnectHealthData }}
            name="OnboardingTasksV2"
          />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  // The step is read from the screen rather than written down, so the test does not depend on
  // where the task stands in the list.
  const place = (await screen.findByText(/^Step \d+ of/)).props.children as string;
  await press('onboardingTask.skip.CONNECT_HEALTH_DATA');
  // Without the g flag, replace changes the first number alone: 'Step 3 of 9' becomes 'Step 4 of
  // 9', and the total stays.
  const next = place.replace(/\d+/, (number) => String(Number(number) + 1));
  await screen.findByText(next);

  // Set after the first skip, which has to succeed.
  standIn().fail({ on: 'UpdateOnboardingTaskStatus', status: 502 });
  // Counted before the press, so that the last check can show that a request was really sent. The
  // unchanged step alone would also fit a press that did nothing.
  const { length } = standIn().requests;
  await press('onboardingTask.skip.LOG_FIRST_MEAL');
  await screen.findByText(next);
  expect(standIn().requests.length).toBeGreaterThan(length);

  // The phone's way back, or the one on the screen, leads to the list of all.
  await press('onboarding.backButton');
  await screen.findByText('My Setup Tasks');
  // One and not two: the first skip was saved, the failed one does not count.
  expect(screen.getByText('MARKED FOR LATER · 1')).toBeTruthy();
});
