/*
 * Renders the real preview with devices from the real hooks, and reads the props that reach the
 * elements of type LiveCamera. One test lets a scanner and a photo camera compete for the single
 * camera; the other calls the live camera's onError by hand and looks at what comes through to the
 * listener.
 */
import { render, screen } from '@testing-library/react-native';

import { CameraPreview } from './CameraPreview';
import { useBarcodeCamera, useCameraDevice } from './useCameraDevice';

const failed = jest.fn();
const scanner = { codeTypes: ['ean13'] as const, onCodeScanned: () => {} };

function Scanner({ isActive }: { isActive: boolean }) {
  const device = useBarcodeCamera();
  return (
    device && <CameraPreview codeScanner={scanner} device={device} isActive={isActive} onError={failed} />
  );
}
function PhotoCamera() {
  const device = useCameraDevice('front');
  return device && <CameraPreview device={device} isActive />;
}
const Meal = ({ isScanning = false, takesPhoto = false }) => (
  <>
    <Scanner isActive={isScanning} />
    {takesPhoto && <PhotoCamera />}
  </>
);
const live = () => screen.UNSAFE_getAllByType('LiveCamera' as never);
const sides = () => live().map(({ props }) => props.device.position);

test('a scanner that waits gives its camera to a photo and gets a new one afterwards', () => {
  render(<Meal />);
  const [before] = live();
  expect(sides()).toEqual(['back']);
  screen.rerender(<Meal isScanning />);
  expect(live()).toEqual([before]);
  // The photo camera mounts last and so stands last in the list of views. The scanner then draws
  // an empty view, which leaves one live camera, the front one.
  screen.rerender(<Meal isScanning takesPhoto />);
  expect(sides()).toEqual(['front']);
  // Its unmounting takes the photo camera off the list, so the scanner is last again.
  screen.rerender(<Meal isScanning />);
  expect(sides()).toEqual(['back']);
});

test('only what really fails is told, and nothing is asked of a lens that it cannot do', () => {
  render(<Meal isScanning />);
  const { props } = screen.UNSAFE_getByType('LiveCamera' as never);
  expect(props.enableLowLightBoost).toBeUndefined();
  // The preview knows a cancelled zoom step by this exception's name within the message and keeps
  // it to itself.
  props.onError(
    new Error('androidx.camera.core.CameraControl$OperationCanceledException: Camera is not active.'),
  );
  expect(failed).not.toHaveBeenCalled();
  const broken = new Error('The camera is in use');
  props.onError(broken);
  expect(failed).toHaveBeenCalledWith(broken);
});
