/*
 * Offers the ways to provide a photo: the trigger, by tap or by hold, and the photo library. Each
 * ends in `onImageProvided` with the same kind of object, so the parent need not know where the
 * image came from. Failures are reported and shown to the member here, and the parent hears
 * nothing of them.
 */
import { memo, type RefObject, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import type { LogImageInfo } from '@/data/images/LogImageInfo';
import { GlassCircleButton } from '@/design-system/buttons/GlassCircleButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { takePictureWithCamera } from '@/lib/cameraHelpers/takePictureWithCamera';
import type { CameraPermissionStatus } from '@/lib/cameraHelpers/useCameraPermission';
import { useSaveLogPhotosEnabled } from '@/lib/cameraHelpers/useSaveLogPhotosEnabled';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { messageForMember } from '@/lib/network/messageForMember';
import { alert } from '@/platform/alert';
import type { Camera } from '@/platform/camera/CameraPreview';
import { openSettings } from '@/platform/settings';

import { CaptureButton } from './CaptureButton';
import { choosePhoto } from './choosePhoto';

export interface ProvidedImage {
  imageInfo: LogImageInfo;
  /** The member has held the trigger: the photo is to be saved at once. */
  wasLongPress: boolean;
}

interface CameraControlsProps {
  cameraPermissionStatus: CameraPermissionStatus;
  cameraRef: RefObject<Camera | null>;
  longPressCaptureEnabled?: boolean;
  /** Turns to the camera on the other side of the phone. */
  onFlip?: () => void;
  /**
   * Called once for each photo obtained, and not at all after a failure.
   */
  onImageProvided: (image: ProvidedImage) => void;
}

const TEXTS = {
  noPhoto: '[CameraModalControls] Could not select photo.',
  failure: '[CameraModalControls] Error getting image from photo library',
  advice: 'Could not select photo. Try again with a different image.',
};
/**
 * Also the width of the empty place opposite the library button. The two must be equal for the
 * trigger to stay centred.
 */
const SIDE_BUTTON = 50;
const SETTINGS_BUTTON = { text: 'Open Settings', onPress: () => void openSettings() };

/**
 * Used for a failed capture as well as for a library problem. The error report gets the same text
 * that the member reads, next to a way into the settings.
 */
function showPermissionsError(message: string): void {
  sendErrorReport(new Error(message), 'showPermissionsError');
  alert('Error', message, [SETTINGS_BUTTON, { text: 'OK' }]);
}

/**
 * A refusal is not an error, so this one sends no report.
 */
const askForPermission = () =>
  alert('Camera Permission Required', 'Please grant camera access to take photos of your meals.', [
    { text: 'Cancel', style: 'cancel' },
    SETTINGS_BUTTON,
  ]);

/** The bar under the live picture: photo library and trigger. */
export const CameraControls = memo(function CameraControls({
  cameraPermissionStatus,
  cameraRef,
  longPressCaptureEnabled = false,
  onFlip,
  onImageProvided,
}: CameraControlsProps) {
  const styles = createStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  const saveLogPhotosEnabled = useSaveLogPhotosEnabled();
  const [isCapturing, setIsCapturing] = useState(false);
  // While it is not known yet, the photo waits for the camera.
  const isRefused = cameraPermissionStatus === 'not_granted';

  // Takes a photo and hands it on. `wasLongPress` changes nothing about the capture and is only
  // passed along with the image.
  async function capture(wasLongPress: boolean) {
    // Comes before anything touches the camera. The trigger thus still answers after a refusal, by
    // explaining what is needed.
    if (isRefused) return askForPermission();
    // A press that comes while the trigger is shown as capturing is dropped, not queued.
    if (isCapturing) return;
    setIsCapturing(true);
    try {
      const { fileName, uri } = await takePictureWithCamera(cameraRef, saveLogPhotosEnabled);
      // The timestamp is the moment at which the finished photo came back. An error thrown by
      // `onImageProvided` itself also lands in the catch below.
      onImageProvided({ imageInfo: { uri, filename: fileName, timestamp: Date.now() }, wasLongPress });
    } catch (error) {
      // The log gets the raw message, or 'Unknown Error' if that is empty or the thrown value is
      // no Error. The member gets the wording of `messageForMember`, or a general sentence if it
      // has none.
      const message = error instanceof Error ? error.message : '';
      logger.error('[CameraModalControls] Error taking photo', { message: message || 'Unknown Error' });
      showPermissionsError(messageForMember(error) ?? 'An unknown error occurred. Please try again.');
    } finally {
      // Runs after a failure too; otherwise the trigger would stay busy and ignore every later
      // press.
      setIsCapturing(false);
    }
  }

  // If neither an image nor a problem comes back, nothing happens.
  async function chooseFromLibrary() {
    const { imageInfo, problem } = await choosePhoto(TEXTS);
    // A photo from the library never counts as held, so it does not ask to be saved at once.
    if (imageInfo) onImageProvided({ imageInfo, wasLongPress: false });
    if (problem) showPermissionsError(problem);
  }
  // Holding the trigger has an effect where quick save is on, and also after a refusal. In the
  // latter case `capture(true)` stops at the permission alert, just as a tap does. Otherwise no
  // long-press handler is passed. Flipping is disabled while the camera is refused, but the
  // library stays open.
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      {longPressCaptureEnabled && (
        <Footnote color="tertiary" style={styles.hint}>
          Hold the capture button to quick save
        </Footnote>
      )}
      <View style={styles.row}>
        <GlassCircleButton
          accessibilityLabel="Choose a photo"
          buttonId="CameraModalControls.openPickerButton"
          diameter={SIDE_BUTTON}
          icon="collections"
          iconSize="medium"
          onPress={() => void chooseFromLibrary()}
        />
        <CaptureButton
          isRefused={isRefused}
          isCapturing={isCapturing}
          onLongPress={longPressCaptureEnabled || isRefused ? () => void capture(true) : undefined}
          onPress={() => void capture(false)}
        />
        {onFlip ? (
          <GlassCircleButton
            accessibilityLabel="Flip camera"
            buttonId="CameraModalControls.flipCameraButton"
            diameter={SIDE_BUTTON}
            disabled={isRefused}
            icon="flip-camera-ios"
            iconSize="medium"
            onPress={onFlip}
          />
        ) : (
          <View style={styles.counterweight} />
        )}
      </View>
    </View>
  );
});

/**
 * The row takes a fifth of the screen's height, 160 on a screen of 800. The bottom inset comes on
 * top of that, as padding of the bar.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  bar: { backgroundColor: colors.background.glass },
  hint: { marginHorizontal: 16, marginTop: 8, textAlign: 'center' },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    height: Layout.screen.height * 0.2,
    justifyContent: 'space-evenly',
  },
  /** Keeps the trigger in the middle. */
  counterweight: { width: SIDE_BUTTON },
}));
