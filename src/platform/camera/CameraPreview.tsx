import { CameraView } from 'expo-camera';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';

import type { CameraDevice } from './CameraDevice';
import { prepareCodeScanner } from './prepareCodeScanner';

export interface Photo {
  /** A file of this phone, or in a browser the picture itself as a "data:" address. */
  path: string;
  width: number;
  height: number;
}

/** A live camera, as whoever takes pictures knows it. */
export interface Camera {
  /** Fails with a code that ends in "NOT_READY" as long as there is no picture. */
  takePhoto(): Promise<Photo>;
}

export interface CodeScanner {
  codeTypes: readonly ('ean8' | 'ean13')[];
  /** Is called again and again while a code stays in view. */
  onCodeScanned: (value: string) => void;
}

export interface CameraPreviewProps {
  ref?: Ref<Camera>;
  device: CameraDevice;
  /** A camera that is not active rests. */
  isActive: boolean;
  codeScanner?: CodeScanner;
  torch?: 'on' | 'off';
  zoom?: number;
  style?: StyleProp<ViewStyle>;
  onInitialized?: () => void;
  onError?: (error: Error) => void;
}

/** Enough for a full screen; the file stays small enough to be sent from a restaurant. */
const QUALITY = 0.8;

/** Shows what a camera sees. */
export function CameraPreview({
  ref,
  device,
  isActive,
  codeScanner,
  torch = 'off',
  zoom = device.neutralZoom,
  style,
  onInitialized,
  onError,
}: CameraPreviewProps) {
  const camera = useRef<CameraView>(null);
  const isReady = useRef(false);
  const readsCodes = !!codeScanner;
  useEffect(() => {
    if (readsCodes) prepareCodeScanner();
  }, [readsCodes]);
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      // Android would never answer.
      if (!isReady.current) throw Object.assign(new Error('No picture yet'), { code: 'CAMERA_NOT_READY' });
      const picture = await camera.current?.takePictureAsync({ imageType: 'jpg', quality: QUALITY });
      if (!picture) throw new Error('The camera gave no picture.');
      return { path: picture.uri, width: picture.width, height: picture.height };
    },
  }));
  // Android has no resting camera, and only one that is open: the next would stay dark.
  const isClosed = Platform.OS === 'android' && !isActive;
  useEffect(() => {
    if (isClosed) isReady.current = false;
  }, [isClosed]);
  if (isClosed) return <View style={style} />;
  return (
    <CameraView
      active={isActive}
      barcodeScannerSettings={codeScanner && { barcodeTypes: [...codeScanner.codeTypes] }}
      enableTorch={torch === 'on'}
      facing={device.position}
      onBarcodeScanned={codeScanner && isActive ? ({ data }) => codeScanner.onCodeScanned(data) : undefined}
      onCameraReady={() => {
        isReady.current = true;
        onInitialized?.();
      }}
      onMountError={({ message }) => onError?.(new Error(message))}
      ref={camera}
      style={style}
      zoom={zoom}
    />
  );
}
