import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { render, screen } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { withStandIn } from '@test/withStandIn';

import { HabitSelection } from './HabitSelection';

withStandIn();
const Stack = createNativeStackNavigator();

test('a choice begins from the habits that the member has, also when the phone does not know them yet', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  queryClient.clear();
  render(
    <QueryClientProvider client={queryClient}>
      <FeatureFlagsContextProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen component={HabitSelection} name="HabitSelection" />
          </Stack.Navigator>
        </NavigationContainer>
      </FeatureFlagsContextProvider>
    </QueryClientProvider>,
  );
  expect(await screen.findByText('3 of 3 habits selected')).toBeOnTheScreen();
});
