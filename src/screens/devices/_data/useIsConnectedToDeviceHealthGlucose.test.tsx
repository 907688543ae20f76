/*
 * Checks that the hook stays on "connected" when the health store has no readings left, and drops
 * to "empty" once the permission to read is gone. The fake store supplies grants and records, and
 * captured AppState listeners let the test send the app away and back. The steps build on one
 * another: the second half needs the connection made in the first.
 */
import '@test/signedOutPhone';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { useHealth } from '@/data/health/useHealth';
import { healthStoreOfTest } from '@test/healthConnect';

import { useIsConnectedToDeviceHealthGlucose } from './useIsConnectedToDeviceHealthGlucose';

const listeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
});
/**
 * Wrapped in act so that the state updates set off by the listeners are applied before the next
 * line runs.
 */
const turn = (state: AppStateStatus) => act(() => listeners.forEach((listener) => listener(state)));

test('glucose stays connected without new readings, and no longer than it may be read', async () => {
  AppState.currentState = 'active';
  healthStoreOfTest.granted = [{ accessType: 'read', recordType: 'BloodGlucose' }];
  const time = Date.now() - 60_000;
  healthStoreOfTest.records.BloodGlucose = [{ id: 'reading', from: time, to: time, value: 98 }];
  await useHealth.getState().setHealthPermissionsGiven(true);
  const { result } = renderHook(useIsConnectedToDeviceHealthGlucose);
  await waitFor(() => expect(result.current).toBe('connected'));

  healthStoreOfTest.records = {};
  turn('background');
  turn('active');
  // Lets the pending permission check settle. Without it the next line could pass merely because
  // no answer had come yet.
  await act(async () => {});
  expect(result.current).toBe('connected');

  healthStoreOfTest.granted = [];
  turn('background');
  turn('active');
  await waitFor(() => expect(result.current).toBe('empty'));
});
