/*
 * Checks the whole path of leaving with an unsaved target: the screen is opened above a home
 * route, the target is raised, and the member goes back and chooses to save. The first save is
 * made to fail, which must show an error and keep the screen open; the second must close it and
 * store the new target.
 */
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { readPresentHabits } from '@/data/habit-targets/readPresentHabits';
import { Toast } from '@/design-system/toast/Toast';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { createStack } from '@/navigation/core/createStack';
import { navigationRef } from '@/navigation/core/navigationRef';
import { alert } from '@/platform/alert';
import { withStandIn } from '@test/withStandIn';

import { HabitConfigurationScreen } from './HabitConfigurationScreen';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const standIn = withStandIn();
const Stack = createStack();
const Home = () => null;
const isOpen = () => navigationRef.getCurrentRoute()?.name === 'HabitConfigurationLive';
/**
 * Goes back, which makes the guard call the mocked alert, then presses the last button in the
 * alert's third argument. The steps need an act each, since the button exists only after the
 * first.
 */
const leaveWithSave = () => {
  act(() => navigationRef.goBack());
  act(() => jest.mocked(alert).mock.lastCall?.[2]?.at(-1)?.onPress?.());
};

test('a changed target is asked about, and a save that fails on the way out keeps the screen', async () => {
  const tell = jest.spyOn(Toast, 'show');
  await signInWithPassword('ann@example.com', 'sample-password');
  // The route beneath gives goBack somewhere to go.
  const routes = [
    { name: 'MainTabs' },
    { name: 'HabitConfigurationLive', params: { metricType: 'step_count' } },
  ];
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer initialState={{ routes }} ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen component={Home} name="MainTabs" />
          <Stack.Screen component={HabitConfigurationScreen} name="HabitConfigurationLive" />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  fireEvent.press(await screen.findByLabelText('Raise the target'));
  standIn().fail({ on: 'ConfigureTarget', status: 500 });
  leaveWithSave();
  await waitFor(() => expect(tell).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' })));
  expect(isOpen()).toBe(true);
  // The failed save must have kept the chosen target, or the guard would not ask again and nothing
  // would be stored.
  leaveWithSave();
  await waitFor(() => expect(isOpen()).toBe(false));
  const steps = (await readPresentHabits()).find(({ metricType }) => metricType === 'step_count');
  expect(steps?.targetValue).toBe(7250);
});
