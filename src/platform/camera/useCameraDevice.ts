import { useMemo } from 'react';
import { type CameraDevice as Lens, useCameraDevice as useLens } from 'react-native-vision-camera';

import { isEmulator } from '@/platform/isEmulator';

import { type CameraDevice, type CameraPosition, SIMULATOR_CAMERA } from './CameraDevice';
import { toZoom } from './zoomOfLens';

/** The lens that sees close things sharply sees too much of them, so it comes closer by itself. */
const BARCODE_FACTOR = 2;
const BARCODE_LENS = { physicalDevices: ['ultra-wide-angle' as const] };

function useDevice(lens: Lens | undefined, factor: number): CameraDevice | undefined {
  return useMemo(() => {
    if (!lens) return isEmulator ? SIMULATOR_CAMERA : undefined;
    const { hasTorch, id, localizedName: name } = lens;
    const position = lens.position === 'front' ? 'front' : 'back';
    return { hasTorch, id, lens, name, neutralZoom: toZoom(lens, factor), position };
  }, [factor, lens]);
}

/** The phone's camera on that side. Nothing until it is found, or where there is none. */
export const useCameraDevice = (position: CameraPosition): CameraDevice | undefined =>
  useDevice(useLens(position), 1);

/** The phone's best camera for barcodes. */
export const useBarcodeCamera = (): CameraDevice | undefined =>
  useDevice(useLens('back', BARCODE_LENS), BARCODE_FACTOR);
