/*
 * Shows the camera and the camera roll in a modal over the form and puts the chosen photo into the
 * form state. A provided image goes through `select`, which decides whether the photo's time says
 * anything about the log, and then to the shared `updatePicture` action. Closing and pressing the
 * backdrop both hide the camera view.
 */
import { memo } from 'react';

import type { ProvidedImage } from '@/components/camera/CameraControls';
import { CameraWithCameraRollSelector } from '@/components/camera/CameraWithCameraRollSelector';
import { Layout } from '@/constants/Layout';
import { TideraModal } from '@/design-system/sheets/TideraModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import { useLoggingNonFoodActions } from '../_data/LoggingNonFoodFormProvider';

interface LoggingNonFoodCameraModalProps {
  type: string;
  hasPhoto: boolean;
}

/** Takes or chooses the log's photo. */
export const LoggingNonFoodCameraModal = memo(function LoggingNonFoodCameraModal({
  type,
  hasPhoto,
}: LoggingNonFoodCameraModalProps) {
  const theme = useTheme();
  const { hideCameraView, updatePicture } = useLoggingNonFoodActions();

  // A photo from two hours ago passes its own time on, so the log can take it over. One taken ten
  // seconds ago passes undefined, and the log's time is left out of it.
  function select({ imageInfo }: ProvidedImage) {
    // A new photo and one whose time nobody knows bear the present, which says nothing of the log.
    const isFromEarlier = Date.now() - imageInfo.timestamp > MINUTE_MS;
    updatePicture(imageInfo, isFromEarlier ? imageInfo.timestamp : undefined);
  }
  // `isVisible` is fixed, because the form's content mounts this modal just while the camera is
  // wanted. The latest photos are offered if no photo is set yet, the log is no exercise and the
  // screen is not a small one.
  return (
    <TideraModal
      backdropColor={theme.colors.transparent}
      contentContainerStyle={createStyles(theme).window}
      isVisible
      onBackdropPress={hideCameraView}>
      <CameraWithCameraRollSelector
        canFlip
        closeOnImageProvided={false}
        onClosePress={hideCameraView}
        onImageProvided={select}
        showLatestPhotos={!hasPhoto && type !== 'EXERCISE' && !Layout.isSmallDeviceHeight}
      />
    </TideraModal>
  );
});

const createStyles = stylesFromTheme(({ colors }) => ({
  window: { backgroundColor: colors.background.primary, flex: 1 },
}));
