/*
 * Checks that a back listener of a covered screen stays silent and hears the key again once its
 * screen is in front. Meal stays mounted under Article, so its listener is still registered during
 * the first press.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';

import { pressBack } from '@test/pressBack';

import { createStack } from './createStack';
import { useBackPress } from './useBackPress';

const phone = createNavigationContainerRef<ParamListBase>();
const Stack = createStack<ParamListBase>();
/**
 * Giving true claims the press, so the second one does not go on to the navigator.
 */
const closePanel = jest.fn(() => true);
const Empty = () => null;
function Meal() {
  useBackPress(closePanel);
  return null;
}

test('the way back from an article over a meal closes the article, not the panel of the meal', () => {
  render(
    <NavigationContainer ref={phone}>
      <Stack.Navigator>
        <Stack.Screen component={Meal} name="Meal" />
        <Stack.Screen component={Empty} name="Article" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => phone.navigate('Article'));
  act(pressBack);
  expect(phone.getCurrentRoute()?.name).toBe('Meal');
  expect(closePanel).not.toHaveBeenCalled();
  act(pressBack);
  expect(closePanel).toHaveBeenCalledTimes(1);
});
