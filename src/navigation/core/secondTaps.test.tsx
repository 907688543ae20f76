/*
 * Opens a second screen over the first, goes back, and checks at three moments whether a press
 * counts as the second tap on a newly shown control. The real stack and container run, so the
 * route keys passed to the check are the navigator's own.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';

import { delay } from '@/lib/promiseHelper';
import { isSecondTapOnNewControl } from '@/platform/secondTaps';

import { createStack } from './createStack';

const Stack = createStack<{ Today: undefined; Task: undefined }>();
const Page = () => null;

test('a double tap that closes a screen presses nothing of the one beneath', async () => {
  const ref = createNavigationContainerRef<{ Today: undefined; Task: undefined }>();
  render(
    <NavigationContainer ref={ref}>
      <Stack.Navigator initialRouteName="Today">
        <Stack.Screen component={Page} name="Today" />
        <Stack.Screen component={Page} name="Task" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const today = ref.getCurrentRoute()?.key;
  // Taken once, before either move, so all three checks judge the same press time and differ only
  // in screen and moment.
  const since = performance.now();
  act(() => ref.navigate('Task'));
  await delay(5);
  expect(isSecondTapOnNewControl(since, ref.getCurrentRoute()?.key)).toBe(false);
  await delay(5);
  act(() => ref.goBack());
  expect(isSecondTapOnNewControl(since, today)).toBe(true);
  // Past this wait the same two arguments give false: the hold on the uncovered screen ends by
  // itself.
  await delay(310);
  expect(isSecondTapOnNewControl(since, today)).toBe(false);
});
