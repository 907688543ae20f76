import { DevicePlatform } from '@/constants/DevicePlatform';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { checkIfSomePermissionsAreGrantedAndroid } from './healthPermissions';
import { useHealth } from './useHealth';

/**
 * Whoever has refused access twice is not asked again by the phone. They can still allow it in the phone's settings, which
 * tell the app nothing.
 */
export async function noticeHealthPermissions(): Promise<void> {
  if (DevicePlatform.isIOS || useHealth.getState().healthPermissionsGiven) return;
  const isStillSignedIn = watchSignOut();
  try {
    const isGiven = await checkIfSomePermissionsAreGrantedAndroid();
    if (isGiven && isStillSignedIn()) await useHealth.getState().setHealthPermissionsGiven(true);
  } catch (error) {
    sendErrorReport(error, 'noticeHealthPermissions');
  }
}
