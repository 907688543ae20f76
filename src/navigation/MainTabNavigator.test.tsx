/*
 * Tests the tab bar inside the real root routes: first the menu of (+), then a drag across the
 * tabs. `open` renders the root stack with the providers it needs, and `navigationRef` tells where
 * the app has got to. The heavier screens are swapped for empty ones in the shared route tables
 * before anything is rendered.
 */
import '@test/signedOutPhone';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as Haptics from 'expo-haptics';
import { Text } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';

import { queryClient } from '@/data/backend/queryClient';
import { StartupMachineProvider } from '@/data/start-up/StartupMachineProvider';
import { MeContext } from '@/data/user/useMe';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { createStack } from '@/navigation/core/createStack';
import { navigationRef } from '@/navigation/core/navigationRef';
import { useLoggingPopupMenuState } from '@/navigation/core/useLoggingPopupMenuState';
import { noMember } from '@test/noMember';

import { moreRoutes } from './moreRoutes';
import { rootRoutes } from './rootRoutes';
import { tabStacks } from './tabStacks';
import { todayRoutes } from './todayRoutes';

const Root = createStack();
const Empty = () => null;
const Day = () => <Text>The day</Text>;
tabStacks.TrendsTab = Empty;
// The route tables hold functions that return a component, so replacing the function here is
// enough as long as it happens before `open` renders.
todayRoutes.NowRoot.getComponent = () => Day;
moreRoutes.MoreHome.getComponent = () => Empty;
rootRoutes.LoggingWithMacros.getComponent = () => Empty;

const open = () =>
  render(
    <StartupMachineProvider>
      <QueryClientProvider client={queryClient}>
        <FeatureFlagsContextProvider>
          <MeContext value={noMember}>
            <NavigationContainer ref={navigationRef}>
              <Root.Navigator>
                {Object.entries(rootRoutes).map(([name, screen]) => (
                  <Root.Screen key={name} name={name} {...screen} />
                ))}
              </Root.Navigator>
            </NavigationContainer>
          </MeContext>
        </FeatureFlagsContextProvider>
      </QueryClientProvider>
    </StartupMachineProvider>,
  );

test('the menu of (+) leads to the logging screens, over a day that nobody reaches', () => {
  jest.useFakeTimers();
  open();
  screen.getByText('The day');
  fireEvent.press(screen.getByTestId('Logging-tab'));
  // With the menu open, neither the day nor the label of another tab may be found by a query.
  for (const behind of ['The day', 'More']) expect(screen.queryByText(behind)).toBeNull();
  const tiles = screen.getAllByTestId(/^LoggingPopupMenu\.(quick|add)/);
  expect(tiles).toHaveLength(6);

  fireEvent.press(screen.getByTestId(/searchButton/));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'LoggingWithMacros',
    params: { mode: 'search' },
  });
  // Read before the clock moves: the menu is still open right after the press, and closed once 200
  // ms have passed. Both values are compared together below.
  const { isOpen } = useLoggingPopupMenuState.getState();
  act(() => jest.advanceTimersByTime(200));
  expect([isOpen, useLoggingPopupMenuState.getState().isOpen]).toEqual([true, false]);
  jest.useRealTimers();
});

test('a drag over the tabs buzzes at each, and only its end changes the tab', async () => {
  const buzz = jest.spyOn(Haptics, 'selectionAsync');
  open();
  const changes: (string | undefined)[] = [];
  // Added after `open`, so that the list holds the changes made by the drag and not those of the
  // first render.
  navigationRef.addListener('state', () => changes.push(navigationRef.getCurrentRoute()?.name));
  // Turns a position into one step of a drag that is under way.
  const at = (x: number) => ({ state: State.ACTIVE, x, velocityX: 0 });
  const [today, myData, more] = [60, 165, 270];
  // The finger goes 60, 60, 80, 165, 270, 770 and is lifted at 270. The step from 60 to 80 stays
  // on one tab and 770 lies far past the last, so three buzzes remain, one for each tab crossed.
  // Passing over the middle tab leaves no entry in `changes`.
  await act(async () =>
    fireGestureHandler(getByGestureTestId('tabBar.drag'), [
      { state: State.BEGAN, x: today },
      ...[today, today + 20, myData, more, more + 500].map(at),
      { state: State.END, x: more, velocityX: 0 },
    ]),
  );
  expect(buzz).toHaveBeenCalledTimes(3);
  expect(changes).toEqual(['MoreHome']);
});
