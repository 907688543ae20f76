/*
 * A camera button for switching cameras; callers can't change its glyph.
 */
import { CameraButton, type CameraButtonProps } from './CameraButton';

export const CameraFlipButton = (props: CameraButtonProps) => (
  <CameraButton accessibilityLabel="Switch camera" {...props} name="flip-camera-android" />
);
