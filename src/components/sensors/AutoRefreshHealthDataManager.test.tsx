/*
 * Checks that a read permission granted while the app is in the background is noticed when it
 * becomes active again. The app state listeners are caught in a set, so that the test can play the
 * changes itself.
 */
import '@test/signedOutPhone';
import { act, render, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { useHealth } from '@/data/health/useHealth';
import { SensorGlucoseManagerContext } from '@/data/sensors/useSensorGlucoseManager';
import { healthStoreOfTest } from '@test/healthConnect';

import { AutoRefreshHealthDataManager } from './AutoRefreshHealthDataManager';

const listeners = new Set<(state: AppStateStatus) => void>();
// The type of event is ignored: turn passes its state to each listener still in the set. Removal
// works as in the real API, so an unmounted component hears nothing.
jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
});
const turn = (state: AppStateStatus) => act(() => listeners.forEach((listener) => listener(state)));
const isConnected = () => useHealth.getState().healthPermissionsGiven;

test('whoever allows the app to read health data in the settings of the phone is connected at their return', async () => {
  AppState.currentState = 'active';
  render(
    <SensorGlucoseManagerContext value={null}>
      <AutoRefreshHealthDataManager />
    </SensorGlucoseManagerContext>,
  );
  // Lets the effects and promises of the mount settle, so the check for false comes after the
  // first look at the permissions.
  await act(async () => {});
  expect(isConnected()).toBe(false);
  turn('background');
  healthStoreOfTest.granted = [{ accessType: 'read', recordType: 'Steps' }];
  turn('active');
  await waitFor(() => expect(isConnected()).toBe(true));
});
