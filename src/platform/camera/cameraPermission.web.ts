import { Camera, CameraView } from 'expo-camera';

import { toPermission } from '@/platform/permission';

import type * as phone from './cameraPermission';

/** Where there is no camera the simulated one takes its place, which needs no permission. */
const hasCamera = () => CameraView.isAvailableAsync();

export const checkCameraPermission: typeof phone.checkCameraPermission = async () =>
  (await hasCamera()) ? toPermission(await Camera.getCameraPermissionsAsync()) : 'granted';

export const requestCameraPermission: typeof phone.requestCameraPermission = async () =>
  (await hasCamera()) ? toPermission(await Camera.requestCameraPermissionsAsync()) : 'granted';
