/*
 * Checks that a grant no longer counts when the member is signed out while the request is open.
 */
import { markSignOut } from '@/lib/auth/watchSignOut';
import { healthConnect } from '@/platform/health-store/healthConnect';

import { GLUCOSE_PERMISSIONS } from './healthPermissionLists';
import { requestPermissionsForAndroid } from './healthPermissions';

test.each([
  ['a member', () => {}, true],
  ['a member who was signed out meanwhile', markSignOut, false],
])('whether it counts what %s allows', async (_, meanwhile, success) => {
  // The mock grants everything asked for, so only a sign-out during the request can turn success
  // into false.
  jest.spyOn(healthConnect, 'requestPermission').mockImplementationOnce(async (permissions) => {
    meanwhile();
    return permissions;
  });
  expect(await requestPermissionsForAndroid(GLUCOSE_PERMISSIONS.android)).toEqual({ success });
});
