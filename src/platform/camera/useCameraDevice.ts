import { isEmulator } from '@/platform/isEmulator';

import { cameraAt, type CameraDevice, type CameraPosition, SIMULATOR_CAMERA } from './CameraDevice';

const CAMERAS = { back: cameraAt('back'), front: cameraAt('front') };

/** The phone's camera on that side. Nothing until it is found, or where there is none. */
export const useCameraDevice = (position: CameraPosition): CameraDevice | undefined =>
  isEmulator ? SIMULATOR_CAMERA : CAMERAS[position];
