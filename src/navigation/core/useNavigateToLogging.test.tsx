/*
 * Runs the logging hook inside a real navigation container with empty screens, and checks where a
 * request lands, with which params, and what is stored as last used. `start` draws a button,
 * presses it and returns the route reached, which the shared `navigationRef` tells. The last test
 * checks the way back from a stored method to a route.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { AppStorage } from '@/lib/storage/AppStorage';
import { sampleEntry } from '@test/sampleEntry';

import {
  getPersistedLastUsedStickyFoodLoggingMethod,
  getPersistedLastUsedStickyLogType,
} from './lastLogging';
import { navigationRef } from './navigationRef';
import { getLoggingRouteForStickyFoodMethod } from './stickyLogging';
import { type LoggingRequest, useNavigateToLogging } from './useNavigateToLogging';

const Stack = createNativeStackNavigator();

function LogButton({ request }: { request: LoggingRequest }) {
  const navigateToLogging = useNavigateToLogging();
  return <Text onPress={() => navigateToLogging(request)}>Log</Text>;
}
const Nothing = () => null;

function start(request: LoggingRequest) {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home">{() => <LogButton request={request} />}</Stack.Screen>
        <Stack.Screen name="LoggingWithMacros" component={Nothing} />
        <Stack.Screen name="LoggingNonFood" component={Nothing} />
        <Stack.Screen name="LoggingWater" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('Log'));
  return navigationRef.getCurrentRoute();
}

// Rows that expect `undefined` would otherwise find what an earlier row has stored.
afterEach(() => AppStorage.clearDb());

const source = 'popup_menu';
const entry = sampleEntry();
const existingData = {
  logWithMacros: { logId: entry.id, timestamp: entry.timestamp, isLegacyType: false, entry, items: [] },
};

// Each row holds the request, the screen, some of its params, the remembered type and the
// remembered food method. A quick log by 'barcode' is remembered as 'quickImageDetect', plain food
// as 'aiDescribe'. With `existingData` or an `id` nothing is stored, and neither is it for water
// or for a request without a type.
test.each<[LoggingRequest, string, object, string | undefined, string | undefined]>([
  [
    { type: 'FOOD_WITH_MACROS', source, isQuickLog: true, foodLogAddItemsMode: 'barcode' },
    'LoggingWithMacros',
    { isQuickLog: true, mode: 'barcode' },
    'food',
    'quickImageDetect',
  ],
  [{ type: 'FOOD', source }, 'LoggingWithMacros', { source }, 'food', 'aiDescribe'],
  [{ type: 'FOOD', source, existingData }, 'LoggingWithMacros', { existingData }, undefined, undefined],
  [{ type: 'EXERCISE', source }, 'LoggingNonFood', { type: 'EXERCISE' }, 'exercise', undefined],
  [{ type: 'EXERCISE', source, id: 'a' }, 'LoggingNonFood', { id: 'a' }, undefined, undefined],
  [{ type: 'WATER_INTAKE', source, waterVolumeOz: 8 }, 'LoggingWater', { volumeOz: 8 }, undefined, undefined],
  [{ source }, 'LoggingNonFood', { source }, undefined, undefined],
])('%j opens its screen and is remembered when it is new', (request, name, params, kind, method) => {
  // Compares only the params a row names, so those passed as undefined need no mention.
  expect(start(request)).toMatchObject({ name, params });
  expect(getPersistedLastUsedStickyLogType()).toBe(kind);
  expect(getPersistedLastUsedStickyFoodLoggingMethod()).toBe(method);
});

test('"replace" leaves nothing to go back to, and the way is timed', () => {
  const mark = jest.fn();
  // Has to be in place before `start`, as the mark is set during the press.
  Object.assign(performance, { mark });
  start({ type: 'NOTE', source, navigationAction: 'replace' });
  // Home was the only screen, so replacing it leaves a stack of one. With 'navigate' Home would
  // still lie beneath.
  expect(navigationRef.canGoBack()).toBe(false);
  expect(mark.mock.calls).toEqual([['LoggingNonFood.navigation_start', undefined]]);
});

test('a remembered method leads back to its screen', () => {
  expect(getLoggingRouteForStickyFoodMethod('quickImageDetect')).toEqual({
    isQuickLog: true,
    foodLogAddItemsMode: 'imageDetect',
    eventName: 'Logging Bottom Tab - Sticky Default - Quick Photo Button Tapped',
  });
  // An unknown method gives no route instead of a default one, so the caller has to handle
  // undefined.
  expect(getLoggingRouteForStickyFoodMethod('telepathy')).toBeUndefined();
});
