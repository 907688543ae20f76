import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { createStack } from '@/navigation/core/createStack';
import { pressBack } from '@test/pressBack';

import { useTakeoverIsOpen } from './TakeoverContext';
import { TakeoverProvider } from './TakeoverProvider';

const Stack = createStack<ParamListBase>();
const animatorRef = { current: null };
const View = () => <Text>{useTakeoverIsOpen() ? 'Daily macros' : 'The day'}</Text>;
const Today = () => (
  <TakeoverProvider animatorRef={animatorRef} navigateToView="dailyMacros">
    <View />
  </TakeoverProvider>
);

test('the way back from a card that has opened over the day leads to the day', () => {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen component={Today} name="Today" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText('Daily macros')).toBeTruthy();
  act(pressBack);
  expect(screen.getByText('The day')).toBeTruthy();
});
