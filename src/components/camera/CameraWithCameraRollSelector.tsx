/*
 * Puts a live camera, a close button and a strip of recent photos above the capture controls. The
 * camera's ref is shared: the view fills it and the controls receive it. Whether an image comes
 * from the controls or the strip, it passes through one function, which hands it to the parent and
 * may then close the screen. The permission status decides if the picture area holds the camera or
 * the panel that leads to the settings.
 */
import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import type { LogImageInfo } from '@/data/images/LogImageInfo';
import { GlassCircleButton } from '@/design-system/buttons/GlassCircleButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useCameraPermission } from '@/lib/cameraHelpers/useCameraPermission';
import type { CameraPosition } from '@/platform/camera/CameraDevice';
import type { Camera } from '@/platform/camera/CameraPreview';
import { useCameraDevice } from '@/platform/camera/useCameraDevice';

import { CameraControls, type ProvidedImage } from './CameraControls';
import { CameraNoPermissions } from './CameraNoPermissions';
import { CameraRollImageSelector } from './CameraRollImageSelector';
import { CameraView } from './CameraView';

interface CameraWithCameraRollSelectorProps {
  onImageProvided: (image: ProvidedImage) => void;
  /**
   * Without it there is no close button, and closeOnImageProvided has no effect.
   */
  onClosePress?: () => void;
  /**
   * Changes the icon alone; both kinds call onClosePress.
   */
  closeButtonType?: 'close' | 'minimize';
  closeOnImageProvided?: boolean;
  /** Lets the member take a photo by holding the trigger. */
  longPressCaptureEnabled?: boolean;
  /** Offers the camera on the phone's front, too. */
  canFlip?: boolean;
  showLatestPhotos?: boolean;
}

/** Takes a photo for a log, or one of the latest of the phone. Fills the screen. */
export const CameraWithCameraRollSelector = memo(function CameraWithCameraRollSelector({
  closeButtonType = 'close',
  closeOnImageProvided = true,
  longPressCaptureEnabled = false,
  canFlip = false,
  showLatestPhotos = true,
  onClosePress,
  onImageProvided,
}: CameraWithCameraRollSelectorProps) {
  const styles = createStyles(useTheme());
  const { top } = useSafeAreaInsets();
  const [side, setSide] = useState<CameraPosition>('back');
  // Follows the chosen side, so a flip swaps the device. It may be missing, in which case no
  // camera view is mounted.
  const device = useCameraDevice(side);
  // Stays null until the camera view is mounted, for instance while the permission is pending or
  // refused.
  const camera = useRef<Camera>(null);
  const { cameraPermissionStatus, openSettings, requestPermissions } = useCameraPermission();
  // The void operator drops the promise. An effect may return only a cleanup function or
  // undefined, so returning the promise would be an error.
  useEffect(() => void requestPermissions(), [requestPermissions]);

  const provide = useCallback(
    (image: ProvidedImage) => {
      // The image is handed over before the close, so the parent has it by the time it takes this
      // screen away.
      onImageProvided(image);
      if (closeOnImageProvided) onClosePress?.();
    },
    [closeOnImageProvided, onClosePress, onImageProvided],
  );
  const provideFromStrip = useCallback(
    (imageInfo: LogImageInfo) => provide({ imageInfo, wasLongPress: false }),
    [provide],
  );
  // While the status is neither granted nor refused, the picture area shows neither camera nor
  // panel, but the close button, strip and controls are already there. The later children lie over
  // the picture because they come after it and are positioned absolutely. Without canFlip the
  // controls get no onFlip at all.
  return (
    <View style={styles.screen}>
      <View style={styles.picture}>
        {cameraPermissionStatus === 'granted' && device && (
          <CameraView device={device} isActive ref={camera} />
        )}
        {cameraPermissionStatus === 'not_granted' && <CameraNoPermissions onOpenSettings={openSettings} />}
        {onClosePress && (
          <GlassCircleButton
            accessibilityLabel="Close camera"
            buttonId="loggingV3CameraModal.closeButton"
            diameter={50}
            icon={closeButtonType === 'close' ? 'close' : 'expand-more'}
            iconSize={30}
            onPress={onClosePress}
            style={[styles.close, { top: top + 10 }]}
          />
        )}
        {showLatestPhotos && (
          <CameraRollImageSelector
            hideCameraOption
            hideSeeMorePicturesOption
            onSelectImage={provideFromStrip}
            style={styles.strip}
          />
        )}
      </View>
      <CameraControls
        cameraPermissionStatus={cameraPermissionStatus}
        cameraRef={camera}
        longPressCaptureEnabled={longPressCaptureEnabled}
        onFlip={canFlip ? () => setSide(side === 'back' ? 'front' : 'back') : undefined}
        onImageProvided={provide}
      />
    </View>
  );
});

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  picture: { flex: 1 },
  close: { left: Layout.padding.screenHorizontal, position: 'absolute' },
  strip: { bottom: 10, left: 0, position: 'absolute', right: 0 },
}));
