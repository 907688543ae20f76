import type { CameraDevice } from 'react-native-vision-camera';

type Lens = Pick<CameraDevice, 'minZoom' | 'maxZoom'>;

/** Beyond it phones only blow the picture up. */
const CLOSEST = 8;

const rangeOf = ({ minZoom, maxZoom }: Lens) => Math.max(1, Math.min(maxZoom, CLOSEST) / minZoom);

/** Each step from 0 to 1 brings the picture closer by the same part. */
export const toZoomFactor = (lens: Lens, zoom: number): number => lens.minZoom * rangeOf(lens) ** zoom;

/** At which place between 0 and 1 the lens magnifies so many times. */
export function toZoom(lens: Lens, factor: number): number {
  const range = rangeOf(lens);
  return range === 1 ? 0 : Math.min(1, Math.max(0, Math.log(factor / lens.minZoom) / Math.log(range)));
}
