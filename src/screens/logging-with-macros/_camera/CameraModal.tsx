/*
 * Shows the camera in a modal for as long as the store says that it is visible, and hands the
 * photo back to the store. Which field receives it depends on the source that opened the camera.
 */
import { useCallback } from 'react';

import type { ProvidedImage } from '@/components/camera/CameraControls';
import { CameraWithCameraRollSelector } from '@/components/camera/CameraWithCameraRollSelector';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { TideraModal } from '@/design-system/sheets/TideraModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/** Takes the photo that the meal shows, or the one in which its foods are looked for. */
export function CameraModal() {
  const theme = useTheme();
  const styles = createStyles(theme);
  const isVisible = useLoggingWithMacrosState((state) => state.cameraIsVisible);
  const { hideCamera } = useLoggingWithMacrosState.getState();

  // Reads the source at the moment the image arrives, so the callback needs no dependencies and
  // still sees the current one. A source other than these two leaves the image unused. The
  // callback does not hide the camera itself.
  const takeImage = useCallback(({ imageInfo }: ProvidedImage) => {
    const { cameraShownSource, setAiImageDetectSelectedImage, setSelectedLogImage } =
      useLoggingWithMacrosState.getState();
    if (cameraShownSource === 'logReview') setSelectedLogImage(imageInfo);
    if (cameraShownSource === 'imageDetect') setAiImageDetectSelectedImage(imageInfo);
  }, []);
  return (
    <TideraModal
      backdropColor={theme.colors.transparent}
      contentContainerStyle={styles.window}
      isVisible={isVisible}
      onBackdropPress={hideCamera}>
      <CameraWithCameraRollSelector onClosePress={hideCamera} onImageProvided={takeImage} />
    </TideraModal>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  window: { backgroundColor: colors.background.primary, flex: 1 },
}));
