/*
 * Asks once after mounting whether the browser has a camera, and picks the device by the answer.
 * Until then there is no device; a failed question counts as no camera.
 */
import { CameraView } from 'expo-camera';
import { useEffect, useState } from 'react';

import { cameraAt, SIMULATOR_CAMERA } from './CameraDevice';
import type * as phone from './useCameraDevice';

/**
 * Built once, so each render gets the same object.
 */
const CAMERAS = { back: cameraAt('back'), front: cameraAt('front') };

/** A browser takes the camera that it has for either side. */
export const useCameraDevice: typeof phone.useCameraDevice = (position) => {
  const [hasCamera, setHasCamera] = useState<boolean>();
  useEffect(() => {
    CameraView.isAvailableAsync().then(setHasCamera, () => setHasCamera(false));
  }, []);
  if (hasCamera === undefined) return undefined;
  return hasCamera ? CAMERAS[position] : SIMULATOR_CAMERA;
};

export const useBarcodeCamera: typeof phone.useBarcodeCamera = () => useCameraDevice('back');
