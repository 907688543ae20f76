import { Camera } from 'expo-camera';
import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

import { type Permission, toPermission } from '@/platform/permission';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

export const checkCameraPermission = async (): Promise<Permission> =>
  toPermission(await Camera.getCameraPermissionsAsync());

/** Asks the member. Android shows the reason first to those who have refused before. */
export async function requestCameraPermission(reason?: Rationale): Promise<Permission> {
  if (Platform.OS !== 'android') return toPermission(await Camera.requestCameraPermissionsAsync());
  const answer = await PermissionsAndroid.request(PERMISSIONS.CAMERA, reason);
  if (answer === RESULTS.GRANTED) return 'granted';
  return answer === RESULTS.DENIED ? 'denied' : 'blocked';
}
