import { checkCameraPermission, requestCameraPermission } from '@/platform/camera/cameraPermission';
import { isAllowed } from '@/platform/permission';

/** Whether the camera may be used. Asks the member, unless that was answered for good. */
export async function hasCameraPermissions(): Promise<boolean> {
  const permission = await checkCameraPermission();
  return isAllowed(permission === 'denied' ? await requestCameraPermission() : permission);
}
