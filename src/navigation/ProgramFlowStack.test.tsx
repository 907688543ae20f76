import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { database } from '@/data/dbConfig/database';
import { useHabitsConfigDraftStore } from '@/data/habit-targets/habits-config-draft/store';
import { readPresentHabits } from '@/data/habit-targets/readPresentHabits';
import { MeProvider } from '@/data/user/MeProvider';
import { Toast } from '@/design-system/toast/Toast';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { alert } from '@/platform/alert';
import { withStandIn } from '@test/withStandIn';

import { createStack } from './core/createStack';
import { navigationRef } from './core/navigationRef';
import { ProgramFlowStack } from './ProgramFlowStack';

// No dialog appears in a test. The calls are recorded instead, and a test presses a button by
// calling its `onPress` from the recorded arguments.
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const standIn = withStandIn();
const Stack = createStack();
const Home = () => null;
/**
 * Waits for the text to appear before pressing it, so that the steps can follow each other without
 * waits of their own.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

/**
 * The window lies over `MainTabs`, so it is closed once that is the current route again.
 */
const isClosed = () => navigationRef.getCurrentRoute()?.name === 'MainTabs';

beforeEach(async () => {
  // Comes before the render, so that the providers start with a session in place.
  await signInWithPassword('ann@example.com', 'sample-password');
  render(
    <QueryClientProvider client={queryClient}>
      <FeatureFlagsContextProvider>
        <MeProvider>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator>
              <Stack.Screen component={Home} name="MainTabs" />
              <Stack.Screen component={ProgramFlowStack} name="ProgramFlowModal" />
            </Stack.Navigator>
          </NavigationContainer>
        </MeProvider>
      </FeatureFlagsContextProvider>
    </QueryClientProvider>,
  );
});

/**
 * Goes from program choice to review. The first test calls it a second time after the window has
 * closed, to see what the flow has kept.
 */
async function goToReview() {
  act(() => navigationRef.navigate('ProgramFlowModal', { screen: 'ProgramSelection', params: {} }));
  await press('Glucose Health');
  await press('Next');
  await press('Configure Program');
  // Her loops lose their rings to those of the program.
  await press('Continue');
  await screen.findByText('Start Program');
}

test('what was chosen for a program is there again when its start fails after its window has closed', async () => {
  const tell = jest.spyOn(Toast, 'show');
  await goToReview();
  // A target that the member sets herself, to be found again as "9,250" at the end.
  act(() => useHabitsConfigDraftStore.getState().selectHabit('step_count', 9250));
  // The delay of 100 ms leaves time to close the window while the request is still on its way.
  standIn().fail({ on: 'SetProgram', status: 500, delayMs: 100 });
  await press('Start Program');
  // A link asks first.
  act(() => navigationRef.resetRoot({ routes: [{ name: 'MainTabs' }] }));
  expect(isClosed()).toBe(false);
  // The third argument of `alert` is its list of buttons. Pressing the last one lets the reset
  // that was held back go through.
  act(() => jest.mocked(alert).mock.lastCall?.[2]?.at(-1)?.onPress?.());
  expect(isClosed()).toBe(true);
  await waitFor(() => expect(tell).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' })));
  await goToReview();
  expect(screen.getByText(/9,250/)).toBeTruthy();
});

test('a member in a hurry is asked for nothing that she has told before, and keeps every goal', async () => {
  // Without cached answers and with a backend that fails, the flow has to manage with what is
  // known elsewhere.
  queryClient.clear();
  standIn().fail({ on: '*', delayMs: 200, times: 100 });
  await goToReview();
  await press('Start Program');
  await waitFor(() => expect(isClosed()).toBe(true));
  // Each habit becomes one string, such as "2 step_count 8000", so a single comparison covers the
  // order, the priorities and the targets.
  const habits = (await readPresentHabits()).map(
    ({ metricType, targetValue, priority }) => `${priority} ${metricType} ${targetValue}`,
  );
  expect(habits).toEqual([
    '1 total_fiber 28',
    '2 step_count 8000',
    '3 sleep_duration 25200000',
    '4 total_protein 70',
    '5 water_intake 24',
    '6 strenuous_workouts 2',
  ]);
});

test('a weight that is missing is asked for wherever habits are chosen, and none is saved that nobody has chosen', async () => {
  // Takes over from the account that `beforeEach` signed in. Emptying the database and the query
  // cache then removes what was kept for that one.
  await signInWithPassword('ben@example.com', 'sample-password');
  await database.write((writer) => writer.reset());
  queryClient.clear();
  // The flow is entered at two different screens in turn, and each must offer to update the health
  // stats.
  act(() => navigationRef.navigate('ProgramFlowModal', { screen: 'HabitSelection', params: {} }));
  await screen.findByText('Update your health stats');
  act(() => navigationRef.resetRoot({ routes: [{ name: 'MainTabs' }] }));
  act(() => navigationRef.navigate('ProgramFlowModal', { screen: 'ProgramChangeHabitSelection' }));
  await press('Update your health stats');
  const wheel = await screen.findByLabelText('Pounds', {}, { timeout: 10_000 });
  // The wheel shows a weight before anyone has touched it, so saving stays disabled until a step
  // of the wheel makes it the member's own choice.
  expect(screen.getByTestId('editCurrentWeight.save')).toBeDisabled();
  fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  await press('Save');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('ProgramChangeHabitSelection'));
});
