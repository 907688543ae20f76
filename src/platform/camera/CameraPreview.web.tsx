/*
 * Draws the browser's camera through expo-camera under the same props as the phone's preview.
 * Codes go to the scanner's listener only while the preview is active. Photos are taken through
 * the ref, and are refused until the camera has reported that it is ready.
 */
import { CameraView } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef } from 'react';

import type * as phone from './CameraPreview';
import { prepareCodeScanner } from './prepareCodeScanner.web';

/** Enough for a full screen; the file stays small enough to be sent from a restaurant. */
const QUALITY = 0.8;

/** Shows what a camera sees. */
export const CameraPreview: typeof phone.CameraPreview = ({
  ref,
  device,
  isActive,
  codeScanner,
  torch = 'off',
  zoom = device.neutralZoom,
  style,
  onInitialized,
  onError,
}) => {
  const camera = useRef<CameraView>(null);
  const isReady = useRef(false);
  const readsCodes = !!codeScanner;
  // Depends on a boolean, so a new scanner object in each render does not run it again.
  useEffect(() => {
    if (readsCodes) prepareCodeScanner();
  }, [readsCodes]);
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      // The code ends in NOT_READY, which whenReady takes as a reason to try again.
      if (!isReady.current) throw Object.assign(new Error('No picture yet'), { code: 'CAMERA_NOT_READY' });
      const picture = await camera.current?.takePictureAsync({ imageType: 'jpg', quality: QUALITY });
      // This error has no code, so whenReady passes it on at once.
      if (!picture) throw new Error('The camera gave no picture.');
      return { path: picture.uri };
    },
  }));
  return (
    <CameraView
      active={isActive}
      barcodeScannerSettings={codeScanner && { barcodeTypes: [...codeScanner.codeTypes] }}
      enableTorch={torch === 'on'}
      facing={device.position}
      onBarcodeScanned={codeScanner && isActive ? ({ data }) => codeScanner.onCodeScanned(data) : undefined}
      onCameraReady={() => {
        // Set first, so that a listener may take a photo right away.
        isReady.current = true;
        onInitialized?.();
      }}
      onMountError={({ message }) => onError?.(new Error(message))}
      ref={camera}
      style={style}
      zoom={zoom}
    />
  );
};
