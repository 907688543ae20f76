import { asyncStorage } from '../asyncStorage';
import { healthConnect } from './healthConnect';
import type { HealthPermissionEntry } from './HealthConnectClient';

const steps: HealthPermissionEntry = { accessType: 'read', recordType: 'Steps' };

/** The package itself, over a phone that has allowed the app to read steps. */
jest.mock('react-native-health-connect', () => {
  jest.requireActual('react-native').NativeModules.HealthConnect = {
    initialize: async () => true,
    requestPermission: async () => [steps],
    getGrantedPermissions: async () => [steps],
  };
  return jest.requireActual('react-native-health-connect');
});

test('what one member has allowed counts for the next one only when they ask themselves', async () => {
  expect(await healthConnect.getGrantedPermissions()).toEqual([]);
  expect(await healthConnect.requestPermission([steps])).toEqual([steps]);
  expect(await healthConnect.getGrantedPermissions()).toEqual([steps]);

  await asyncStorage.clear(); // the sign-out
  expect(await healthConnect.getGrantedPermissions()).toEqual([]);
});
