/*
 * Checks how going back behaves on the lifestyle screen inside a real navigator. The screen sits
 * between two empty ones, so that there is a route to return to and one to move on to. The test
 * first goes back within the questions, then leaves the screen from a later one, and the order
 * matters as each part builds on the step reached before.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { HealthProfileFlowProvider } from '@/components/health-profile/HealthProfileFlow';
import { queryClient } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { createStack } from '@/navigation/core/createStack';
import { withStandIn } from '@test/withStandIn';

import { LifestyleV2 } from './LifestyleV2';

withStandIn();
/**
 * Lets the test navigate from outside the tree, as the phone's own back action would.
 */
const phone = createNavigationContainerRef<ParamListBase>();
const Stack = createStack<ParamListBase>();
const Empty = () => null;

test('the phone’s way back leads to the question before, and from a later screen past them all', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  // The initial state puts Medical beneath Lifestyle, so a back action that is not held would land
  // there instead of on the question before.
  render(
    <QueryClientProvider client={queryClient}>
      <HealthProfileFlowProvider name="" onScreenComplete={() => {}}>
        <NavigationContainer
          initialState={{ routes: [{ name: 'Medical' }, { name: 'Lifestyle' }] }}
          ref={phone}>
          <Stack.Navigator>
            <Stack.Screen component={Empty} name="Medical" />
            <Stack.Screen component={LifestyleV2} name="Lifestyle" />
            <Stack.Screen component={Empty} name="Diet" />
          </Stack.Navigator>
        </NavigationContainer>
      </HealthProfileFlowProvider>
    </QueryClientProvider>,
  );
  // Waits, as the questions appear after the stored profile has loaded. The later lookups need no
  // wait: moving between questions is plain local state.
  await screen.findByText('How much sleep do you usually get?');
  fireEvent.press(screen.getAllByTestId(/^healthProfileOption/)[1]!);
  fireEvent.press(screen.getByText('Next'));
  screen.getByText('How would you rate your stress most days?');

  act(() => phone.goBack());
  screen.getByText('How much sleep do you usually get?');
  expect(screen.getAllByTestId(/^healthProfileOption/)[1]).toBeSelected();

  // Moves to the second question again, where Lifestyle holds back actions while it is focused.
  // With Diet on top it is not focused, so popping two routes removes both and ends at Medical.
  fireEvent.press(screen.getByText('Next'));
  act(() => phone.navigate('Diet'));
  act(() => phone.dispatch(StackActions.pop(2)));
  expect(phone.getCurrentRoute()?.name).toBe('Medical');
});
