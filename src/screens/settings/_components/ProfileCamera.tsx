/*
 * Shows a square camera preview with a shutter, and passes the picture taken to the upload
 * function it was given. The chosen side decides which device the preview gets and whether the
 * flash button is there. After a shutter press the screen closes whether or not a picture came
 * out; a failure is reported and shown as a toast first. Preview and buttons sit inside
 * CameraPermissionsHandler.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { CameraPermissionsHandler } from '@/components/camera/CameraPermissionsHandler';
import { CameraView } from '@/components/camera/CameraView';
import { Layout } from '@/constants/Layout';
import { CameraFlashButton } from '@/design-system/buttons/CameraFlashButton';
import { CameraFlipButton } from '@/design-system/buttons/CameraFlipButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { takePictureWithCamera } from '@/lib/cameraHelpers/takePictureWithCamera';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { messageForMember } from '@/lib/network/messageForMember';
import type { CameraPosition } from '@/platform/camera/CameraDevice';
import type { Camera } from '@/platform/camera/CameraPreview';
import { useCameraDevice } from '@/platform/camera/useCameraDevice';

import { showPermissionsErrorToast } from '../_utils/showPermissionsErrorToast';

interface ProfileCameraProps {
  onClose: () => void;
  uploadAndSetProfileImage: (uri: string) => Promise<void>;
}

/** Takes the member's photo. */
export function ProfileCamera({ onClose, uploadAndSetProfileImage }: ProfileCameraProps) {
  const styles = createStyles(useTheme());
  const [side, setSide] = useState<CameraPosition>('front');
  const [hasTorch, setHasTorch] = useState(false);
  const device = useCameraDevice(side);
  // Filled by CameraView once a device is there; takePhoto hands the ref itself to
  // takePictureWithCamera, which reads the camera from it.
  const camera = useRef<Camera>(null);

  async function takePhoto(): Promise<void> {
    try {
      const { uri } = await takePictureWithCamera(camera, false);
      // Not awaited, so the camera closes at once while the upload goes on. The catch below
      // therefore covers the taking of the picture and not a later rejection of the upload.
      void uploadAndSetProfileImage(uri);
    } catch (error) {
      sendErrorReport(error, 'handleTakePicture');
      // Falls back to the fixed text when messageForMember has no wording for this error.
      showPermissionsErrorToast(messageForMember(error) ?? 'No photo could be taken.');
    }
    // Stands after the try and catch so that both outcomes lead back to the profile.
    onClose();
  }
  // The preview waits for a device, but the controls are drawn without one. On the front side an
  // empty View takes the place of the flash button: with space-between, a lone flip button would
  // move to the left edge.
  return (
    <View style={styles.screen}>
      <CameraPermissionsHandler>
        <View style={styles.square}>
          {device && <CameraView device={device} isActive ref={camera} torch={hasTorch ? 'on' : 'off'} />}
          <View style={styles.controls}>
            {side === 'back' ? (
              <CameraFlashButton
                buttonId="profileCamera.flashButton"
                invert={hasTorch}
                onPress={() => setHasTorch(!hasTorch)}
              />
            ) : (
              <View />
            )}
            <CameraFlipButton
              buttonId="profileCamera.toggleCameraButton"
              onPress={() => setSide(side === 'front' ? 'back' : 'front')}
            />
          </View>
        </View>
        <View style={styles.shutterArea}>
          <OpacityButton
            accessibilityLabel="Take photo"
            buttonId="profileCamera.shutter"
            onPress={() => void takePhoto()}
            style={styles.ring}>
            <View style={styles.disc} />
          </OpacityButton>
        </View>
      </CameraPermissionsHandler>
    </View>
  );
}

/**
 * The preview is as high as the screen is wide, which makes it square, and the controls lie over
 * its lowest 100 points. In the shutter, the ring of 80 loses 2 on each side to its border,
 * leaving 76, so the disc of 72 has a gap of 2 all round.
 */
const createStyles = stylesFromTheme(({ colors, dangerouslyUsePaletteColors: palette }) => ({
  screen: { backgroundColor: palette.gray[800], flex: 1, justifyContent: 'center' },
  square: { height: Layout.screen.width, overflow: 'hidden' },
  controls: {
    alignItems: 'center',
    bottom: 0,
    flexDirection: 'row',
    height: 100,
    justifyContent: 'space-between',
    left: 30,
    position: 'absolute',
    right: 30,
  },
  shutterArea: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  ring: {
    alignItems: 'center',
    borderColor: colors.white,
    borderRadius: 40,
    borderWidth: 2,
    height: 80,
    justifyContent: 'center',
    width: 80,
  },
  disc: { backgroundColor: colors.white, borderRadius: 38, height: 72, width: 72 },
}));
