/*
 * A camera button with the flash glyph and a replaceable label.
 */
import { CameraButton, type CameraButtonProps } from './CameraButton';

export const CameraFlashButton = (props: CameraButtonProps) => (
  <CameraButton accessibilityLabel="Flash" {...props} name="flash-on" />
);
