/*
 * Shows a horizontal strip of tiles made from the phone's newest photos, with optional tiles for
 * the camera and the system's picker. A hook checks the library permission once on mount and loads
 * the photos; the status and photos then go through getOptionsForPreview, which yields the tiles.
 * A pressed photo and one from the picker both end in onSelectImage, while a photo that can't be
 * used ends in a toast.
 */
import { memo, useCallback, useEffect, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { LogImageInfo } from '@/data/images/LogImageInfo';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { Toast } from '@/design-system/toast/Toast';
import {
  type CameraRollPermissionStatus,
  getOptionsForPreview,
  type PreviewOption,
} from '@/lib/cameraHelpers/getOptionsForPreview';
import { hasCameraRollPermissions } from '@/lib/cameraHelpers/hasCameraRollPermissions';
import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { getLatestPhotos, type LibraryPhoto } from '@/platform/photoLibrary';

import { CameraRollItem } from './CameraRollItem';
import { choosePhoto } from './choosePhoto';

const PHOTOS = 12;
const TEXTS = {
  noPhoto: '[CameraRollImageSelector] Error selecting image',
  failure: '[CameraRollImageSelector] Error opening image picker',
  advice: 'Could not get image. Try again with a different image.',
};

interface CameraRollImageSelectorProps {
  hideCameraOption?: boolean;
  hideSeeMorePicturesOption?: boolean;
  onSelectImage: (imageInfo: LogImageInfo) => void;
  onShowCamera?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The phone's latest photos. They are read anew at each return to the app, where one may just have been taken. */
function useLatestPhotos() {
  const [status, setStatus] = useState<CameraRollPermissionStatus>('loading');
  const [photos, setPhotos] = useState<LibraryPhoto[]>([]);
  // Has no dependencies, so its identity is stable and the effect below runs only on mount.
  const load = useCallback(() => {
    // A failed read is reported and leaves the photos of the last good read on display.
    getLatestPhotos(PHOTOS).then(setPhotos, (error) => sendErrorReport(error, 'CameraRollImageSelector'));
  }, []);
  useEffect(() => {
    hasCameraRollPermissions().then(
      (mayRead) => {
        // The status turns to granted before the photos arrive, so for a moment the options are
        // built from an empty list.
        setStatus(mayRead ? 'granted' : 'not_granted');
        if (mayRead) load();
      },
      (error) => {
        sendErrorReport(error, 'CameraRollImageSelector');
        setStatus('not_granted');
      },
    );
  }, [load]);
  // Reads nothing while the first check is pending or after a refusal.
  useDoOnAppForegrounded(() => status === 'granted' && load());
  return { photos, status };
}

/** A strip of the phone's latest photos, led by the ways to the camera and to older ones. */
export const CameraRollImageSelector = memo(function CameraRollImageSelector({
  hideCameraOption,
  hideSeeMorePicturesOption,
  onSelectImage,
  onShowCamera,
  style,
}: CameraRollImageSelectorProps) {
  const { photos, status } = useLatestPhotos();
  const options = useMemo(
    () =>
      getOptionsForPreview({
        cameraRollImages: photos,
        cameraRollPermissionStatus: status,
        hideCameraOption,
        hideSeeMorePicturesOption,
      }),
    [hideCameraOption, hideSeeMorePicturesOption, photos, status],
  );

  async function chooseOlderPhoto() {
    // A cancelled picker gives neither field, so nothing happens. At most one of the two is set.
    const { imageInfo, problem } = await choosePhoto(TEXTS);
    if (imageInfo) onSelectImage(imageInfo);
    if (problem) Toast.show({ type: 'error', text1: problem });
  }
  // Builds a handler for each tile. A loading option matches none of the cases and does nothing;
  // past the return the type is narrowed to a picture, which is what makes its fields readable.
  const pressFor = (option: PreviewOption) => () => {
    if (option.type === 'camera') onShowCamera?.();
    if (option.type === 'see_more') void chooseOlderPhoto();
    if (option.type !== 'picture') return;
    // A photo without a timestamp counts as taken now. The default replaces undefined alone, not
    // null or 0.
    const { filename, timestamp = Date.now(), uri } = option;
    if (uri && filename) onSelectImage({ uri, filename, timestamp });
    else Toast.show({ type: 'error', text1: 'Invalid photo selected. Please try again.' });
  };
  return (
    <TideraScrollView
      contentContainerStyle={styles.tiles}
      flashScrollIndicatorsOnMount={false}
      horizontal
      keyboardShouldPersistTaps="always"
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, style]}>
      {options.map((option) => (
        <CameraRollItem
          key={option.type === 'picture' ? option.uri : option.type}
          onPress={pressFor(option)}
          option={option}
        />
      ))}
    </TideraScrollView>
  );
});

const styles = StyleSheet.create({
  strip: { flexBasis: 'auto', flexGrow: 0, flexShrink: 0 },
  tiles: { gap: 12, paddingHorizontal: 20 },
});
