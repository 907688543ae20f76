import { memo } from 'react';

import type { ProvidedImage } from '@/components/camera/CameraControls';
import { CameraWithCameraRollSelector } from '@/components/camera/CameraWithCameraRollSelector';
import { Layout } from '@/constants/Layout';
import { handleImageForLog } from '@/data/images/handleImageForLog';
import { useMe } from '@/data/user/useMe';
import { TideraModal } from '@/design-system/sheets/TideraModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import { useLoggingNonFoodActions } from '../_data/LoggingNonFoodFormProvider';

interface LoggingNonFoodCameraModalProps {
  type: string;
  hasPhoto: boolean;
}

/** Takes or chooses the log's photo. It waits on the phone until the log has been saved and is sent. */
export const LoggingNonFoodCameraModal = memo(function LoggingNonFoodCameraModal({
  type,
  hasPhoto,
}: LoggingNonFoodCameraModalProps) {
  const theme = useTheme();
  const { me } = useMe();
  const { hideCameraView, updatePicture } = useLoggingNonFoodActions();

  async function select({ imageInfo: { filename, timestamp, uri } }: ProvidedImage) {
    const imageKey = await handleImageForLog({ userId: me?.id, photoUri: uri, filename });
    // A new photo and one whose time nobody knows bear the present, which says nothing of the log.
    const isFromEarlier = Date.now() - timestamp > MINUTE_MS;
    if (imageKey) updatePicture(imageKey, uri, isFromEarlier ? timestamp : undefined);
  }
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
        onImageProvided={(image) => void select(image)}
        showLatestPhotos={!hasPhoto && type !== 'EXERCISE' && !Layout.isSmallDeviceHeight}
      />
    </TideraModal>
  );
});

const createStyles = stylesFromTheme(({ colors }) => ({
  window: { backgroundColor: colors.background.primary, flex: 1 },
}));
