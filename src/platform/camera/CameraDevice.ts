import type { CameraDevice as Lens } from 'react-native-vision-camera';

export type CameraPosition = 'back' | 'front';

export interface CameraDevice {
  id: string;
  name: string;
  position: CameraPosition;
  hasTorch: boolean;
  /** From 0, the whole picture, to 1, the closest. */
  neutralZoom: number;
  /** The phone's own record. A browser has none. */
  lens?: Lens;
}

/** Takes the place of the camera that an emulator does not have, so that its screens can be walked there too. */
export const SIMULATOR_CAMERA: CameraDevice = {
  id: 'SIMULATOR_CAMERA_DEVICE',
  name: 'Simulator Camera',
  position: 'back',
  hasTorch: false,
  neutralZoom: 0,
};

export const isSimulated = ({ id }: CameraDevice): boolean => id === SIMULATOR_CAMERA.id;

export const cameraAt = (position: CameraPosition): CameraDevice => ({
  id: position,
  name: `${position} camera`,
  position,
  hasTorch: position === 'back',
  neutralZoom: 0,
});
