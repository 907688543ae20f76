/*
 * Mounts two screens that use the hook in real navigators and reads from the store what the
 * assistant was told. Tabs show that a screen drawn behind another stays silent, and a stack shows
 * when the button stays or goes.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { FlagsContext } from '@/lib/feature-flags/FeatureFlagsContext';
import { flagFallbacks } from '@/lib/feature-flags/flagFallbacks';
import { delay } from '@/lib/promiseHelper';

import { useAssistantStore } from './useAssistantStore';
import { useShowAssistant } from './useShowAssistant';

/**
 * While the button is off the hook leaves the store alone, so the flag is switched on over the
 * fallbacks.
 */
const flags = { ...flagFallbacks, mobile_tidera_guide_button_enabled_release_20251201: true };
const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<{ Today: undefined; Data: undefined; Plain: undefined }>();

const LATE_MS = 20;

function Today() {
  useShowAssistant({ screen: 'today' });
  return null;
}
/**
 * Changes its title after 20 ms, which gives it something new to say while it is behind the other
 * tab.
 */
function Data() {
  const [title, setTitle] = useState('No readings');
  useShowAssistant({ screen: 'my-data', title });
  useEffect(() => {
    const timer = setTimeout(() => setTitle('Readings of today'), LATE_MS);
    return () => clearTimeout(timer);
  }, []);
  return null;
}

test('only the screen before the member tells the assistant what it shows', async () => {
  render(
    <FlagsContext value={flags}>
      <NavigationContainer ref={navigation}>
        <Tab.Navigator screenOptions={{ lazy: false }}>
          <Tab.Screen component={Today} name="Today" />
          <Tab.Screen component={Data} name="Data" />
        </Tab.Navigator>
      </NavigationContainer>
    </FlagsContext>,
  );
  const told = () => useAssistantStore.getState().screenContext;
  expect(told()).toEqual({ screen: 'today' });
  // Waits 40 ms, twice the delay of the title. Both tabs are drawn from the start, so the change
  // happens out of view.
  await act(() => delay(2 * LATE_MS));
  expect(told()).toEqual({ screen: 'today' });
  act(() => navigation.navigate('Data'));
  expect(told()).toEqual({ screen: 'my-data', title: 'Readings of today' });
});

test('the button stays for a screen that opens over another, and goes with the last that has one', () => {
  render(
    <FlagsContext value={flags}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen component={Today} name="Today" />
          <Stack.Screen component={Data} name="Data" />
          <Stack.Screen name="Plain">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </FlagsContext>,
  );
  // Gives false for a hidden button, even if the store still holds a context.
  const shown = () => {
    const { isVisible, screenContext } = useAssistantStore.getState();
    return isVisible && screenContext?.screen;
  };
  // Data puts its own context into the store, so Today finds another one there when it is left and
  // does not hide the button.
  act(() => navigation.navigate('Data'));
  expect(shown()).toBe('my-data');
  act(() => navigation.goBack());
  expect(shown()).toBe('today');
  // Plain tells the store nothing. Today still finds its own context there and hides the button.
  act(() => navigation.navigate('Plain'));
  expect(shown()).toBe(false);
});
