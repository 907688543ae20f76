import { PermissionsAndroid, Platform, type Rationale } from 'react-native';
import { VisionCamera } from 'react-native-vision-camera';

import type { Permission } from '@/platform/permission';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

/** Android tells only at the next question whether the member wants to be asked. */
export async function checkCameraPermission(): Promise<Permission> {
  const status = VisionCamera.cameraPermissionStatus;
  if (status === 'authorized') return 'granted';
  return status === 'not-determined' || Platform.OS === 'android' ? 'denied' : 'blocked';
}

/** Asks the member. Android shows the reason first to those who have refused before. */
export async function requestCameraPermission(reason?: Rationale): Promise<Permission> {
  if (Platform.OS !== 'android')
    return (await VisionCamera.requestCameraPermission()) ? 'granted' : 'blocked';
  const answer = await PermissionsAndroid.request(PERMISSIONS.CAMERA, reason);
  if (answer === RESULTS.GRANTED) return 'granted';
  return answer === RESULTS.DENIED ? 'denied' : 'blocked';
}
