/*
 * Renders the provider on a screen of a navigator, since it needs a navigation object and answers
 * the back press. A small probe reads the context and prints one text for open and another for
 * closed, so the tests see the state without any real card.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { createStack } from '@/navigation/core/createStack';
import { pressBack } from '@test/pressBack';

import { type TakeoverView, useTakeoverIsOpen } from './TakeoverContext';
import { TakeoverProvider } from './TakeoverProvider';

const Stack = createStack<ParamListBase>();
/**
 * The provider calls the animator only if there is one, so the open state can be tested without
 * it.
 */
const animatorRef = { current: null };
const View = () => <Text>{useTakeoverIsOpen() ? 'Daily macros' : 'The day'}</Text>;
const open = (view: TakeoverView) =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Today">
          {() => (
            <TakeoverProvider animatorRef={animatorRef} navigateToView={view}>
              <View />
            </TakeoverProvider>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

test('the way back from a card that has opened over the day leads to the day', () => {
  open('dailyMacros');
  expect(screen.getByText('Daily macros')).toBeTruthy();
  act(pressBack);
  expect(screen.getByText('The day')).toBeTruthy();
});

test('a link to the day shows the day, and no empty page over it', () => {
  // The view asked for is the day, so the effect takes its closing branch and isOpen stays false.
  open('dayData');
  expect(screen.getByText('The day')).toBeTruthy();
});
