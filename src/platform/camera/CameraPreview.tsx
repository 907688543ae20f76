import { type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Camera as LiveCamera, type CameraOutput, usePhotoOutput } from 'react-native-vision-camera';
import {
  type TargetBarcodeFormat,
  useBarcodeScannerOutput,
} from 'react-native-vision-camera-barcode-scanner';

import type { CameraDevice } from './CameraDevice';
import { useHoldsCamera } from './useHoldsCamera';
import { toZoomFactor } from './zoomOfLens';

export interface Photo {
  /** A file of this phone, or in a browser the picture itself as a "data:" address. */
  path: string;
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
const FORMATS = { ean8: 'ean-8', ean13: 'ean-13' } as const satisfies Record<string, TargetBarcodeFormat>;

/** A step of the zoom that the next one has overtaken, or that came before the camera was ready. It starts with its zoom. */
const isCancelled = ({ message }: Error) => message.includes('OperationCanceledException');

interface LensProps extends CameraPreviewProps {
  output: CameraOutput;
  onShown?: () => void;
}

/** The picture of the lens. A tap focuses there. */
function Lens({ device, isActive, codeScanner, output, onShown, ...props }: LensProps) {
  const { torch = 'off', zoom = device.neutralZoom, style, onInitialized, onError = console.error } = props;
  const outputs = useMemo(() => [output], [output]);
  const { lens } = device;
  if (!lens) return <View style={style} />;
  return (
    <LiveCamera
      device={lens}
      // Barcodes are read in dark kitchens too. A phone that cannot do it refuses even to leave it off.
      enableLowLightBoost={(!!codeScanner && lens.supportsLowLightBoost) || undefined}
      enableNativeTapToFocusGesture={lens.supportsFocusMetering}
      isActive={isActive}
      onError={(error) => isCancelled(error) || onError(error)}
      onPreviewStarted={() => {
        onShown?.();
        onInitialized?.();
      }}
      outputs={outputs}
      style={style}
      torchMode={lens.hasTorch ? torch : undefined}
      zoom={toZoomFactor(lens, zoom)}
    />
  );
}

function CodeCamera({ codeScanner, ...props }: CameraPreviewProps & { codeScanner: CodeScanner }) {
  const { codeTypes, onCodeScanned } = codeScanner;
  const barcodeFormats = useMemo(() => codeTypes.map((type) => FORMATS[type]), [codeTypes]);
  const output = useBarcodeScannerOutput({
    barcodeFormats,
    onBarcodeScanned([code]) {
      if (code && props.isActive) onCodeScanned(code.rawValue ?? '');
    },
    onError: (error) => props.onError?.(error),
  });
  return <Lens {...props} codeScanner={codeScanner} output={output} />;
}

function PhotoCamera({ ref, ...props }: CameraPreviewProps) {
  const output = usePhotoOutput({ containerFormat: 'jpeg', quality: QUALITY });
  const isReady = useRef(false);
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      if (!isReady.current) throw Object.assign(new Error('No picture yet'), { code: 'CAMERA_NOT_READY' });
      const { filePath } = await output.capturePhotoToFile({}, {}).catch((error: Error) => {
        // The code tells that its message is not for members.
        throw Object.assign(error, { code: 'ERR_CAMERA' });
      });
      return { path: filePath };
    },
  }));
  return <Lens {...props} onShown={() => (isReady.current = true)} output={output} />;
}

/** Shows what a camera sees. */
export function CameraPreview({ codeScanner, ...props }: CameraPreviewProps) {
  if (!useHoldsCamera(props.isActive)) return <View style={props.style} />;
  return codeScanner ? <CodeCamera {...props} codeScanner={codeScanner} /> : <PhotoCamera {...props} />;
}
