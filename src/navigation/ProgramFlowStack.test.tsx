import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { readPresentHabits } from '@/data/habit-targets/changeHabits';
import { MeProvider } from '@/data/user/MeProvider';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { withStandIn } from '@test/withStandIn';

import { createStack } from './core/createStack';
import { navigationRef } from './core/navigationRef';
import { ProgramFlowStack } from './ProgramFlowStack';

const standIn = withStandIn();
const Stack = createStack();
const Home = () => null;
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

test('a member in a hurry is asked for nothing that she has told before, and keeps every goal', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  standIn().fail({ on: '*', delayMs: 200, times: 100 });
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
  act(() => navigationRef.navigate('ProgramFlowModal', { screen: 'ProgramSelection', params: {} }));
  await press('Glucose Health');
  await press('Next');
  await press('Configure Program');
  // Her loops lose their rings to those of the program.
  await press('Continue');
  await press('Start Program');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('MainTabs'));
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
