/*
 * Checks that permissions granted on the phone start to count once the remembered flag is set and
 * useHealth has loaded.
 */
import { waitFor } from '@testing-library/react-native';

import { askedByMember } from '@/platform/health-store/askedByMember';
import { healthConnect } from '@/platform/health-store/healthConnect';
import { healthStoreOfTest } from '@test/healthConnect';

import { PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID } from './healthPermissionLists';
import { setHealthPermissionsGiven } from './rememberedPermissions';

test('what the member has allowed an earlier version of the app still counts', async () => {
  const store = askedByMember(healthConnect);
  healthStoreOfTest.granted = PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID;
  // A grant on the phone alone is not enough yet: the wrapped store reports none.
  expect(await store.getGrantedPermissions()).toEqual([]);
  await setHealthPermissionsGiven(true);
  // Loaded only now, as an import at the top would run the module before the flag is saved.
  const { useHealth } = jest.requireActual<typeof import('./useHealth')>('./useHealth'); // the start of the app
  await waitFor(() => expect(useHealth.getState().healthPermissionsGiven).toBe(true));
  expect(await store.getGrantedPermissions()).toEqual(PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID);
});
