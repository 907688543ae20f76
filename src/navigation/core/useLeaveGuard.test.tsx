/*
 * Tries `useLeaveGuard` on a form that lies over two screens: moves that would remove it must wait
 * for an answer, while its own Save goes through unasked. The state is built anew before each
 * test, with the form on top and text entered.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { backListeners, pressBack } from '@test/pressBack';

import { createStack } from './createStack';
import { useLeaveGuard } from './useLeaveGuard';

const phone = createNavigationContainerRef<ParamListBase>();
const Stack = createStack<ParamListBase>();
const Empty = () => null;

/**
 * Never answers by itself. A test answers by calling the function it was handed.
 */
const ask = jest.fn<void, [() => void]>();
/**
 * Lives outside React, so changing it draws nothing again. `mustAsk` reads it at the moment it is
 * called.
 */
let text = '';

function Form() {
  const leave = useLeaveGuard({ mustAsk: () => text !== '', ask });
  return <Text onPress={leave}>Save</Text>;
}

const names = () => phone.getRootState()?.routes.map(({ name }) => name);

beforeEach(() => {
  text = 'two eggs';
  ask.mockClear();
  backListeners.mockClear();
  const routes = ['Today', 'List', 'Form'].map((name) => ({ name }));
  render(
    <NavigationContainer initialState={{ routes }} ref={phone}>
      <Stack.Navigator>
        <Stack.Screen component={Empty} name="Today" />
        <Stack.Screen component={Empty} name="List" />
        <Stack.Screen component={Form} name="Form" />
        <Stack.Screen component={Empty} name="Note" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test.each<[string, () => void, string[]]>([
  ['the way back', () => phone.goBack(), ['Today', 'List']],
  ['the phone’s back key', pressBack, ['Today', 'List']],
  ['a link to a screen below', () => phone.navigate('Today', { day: 'monday' }), ['Today']],
  ['a new start', () => phone.resetRoot({ routes: [{ name: 'Note' }] }), ['Note']],
])('%s waits for one answer, and then goes where it led', (_way, go, left) => {
  act(go);
  // Nothing has moved yet: the form holds the whole move back, also one that would close several
  // screens.
  expect(names()).toEqual(['Today', 'List', 'Form']);
  act(() => ask.mock.lastCall?.[0]());
  expect(names()).toEqual(left);
  // Going on after the answer must not raise the question a second time.
  expect(ask).toHaveBeenCalledTimes(1);
});

test('what was emptied since it was drawn is left at once', () => {
  text = '';
  act(() => phone.goBack());
  expect(names()).toEqual(['Today', 'List']);
  expect(ask).not.toHaveBeenCalled();
});

// The text is still 'two eggs', so `mustAsk` would give true; the function that the hook returns
// leaves without asking. It takes the form out from under Note, which stays in front.
test('a saved form closes without a question, also under another screen', () => {
  const save = screen.getByText('Save');
  act(() => phone.navigate('Note'));
  fireEvent.press(save);
  expect(names()).toEqual(['Today', 'List', 'Note']);
  expect(ask).not.toHaveBeenCalled();
});
