/*
 * Shows a zoomable photo in a modal, with a save and a close button floating above it and an
 * optional title below. The image key is turned into a source by a hook, and the modal becomes
 * visible when the caller wants it open and that source is there. The component keeps no state of
 * its own, so closing is up to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { useGetSourceForLogImage } from '@/data/images/useGetSourceForLogImage';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { ZoomableImage } from '@/design-system/media/ZoomableImage';
import { TideraModal } from '@/design-system/sheets/TideraModal';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';

import { downloadFoodImage } from './downloadFoodImage';

interface FullScreenFoodImageProps {
  imageKey: string;
  /** Stands under the photo. */
  title?: string;
  /**
   * The caller's wish; without a source the modal stays hidden even when this is true.
   */
  isOpen: boolean;
  /**
   * Called by the close button, by dragging the photo away and by the modal's own request to
   * close. It has to turn isOpen false, or the photo stays.
   */
  onClose: () => void;
}

/** A log's photo over the whole screen, from where it can be saved to the phone. It opens once its address is known. */
export function FullScreenFoodImage({ imageKey, title, isOpen, onClose }: FullScreenFoodImageProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const source = useGetSourceForLogImage(imageKey, 'entryDetailBig');
  return (
    <TideraModal
      backdropColor={theme.colors.background.primary}
      contentContainerStyle={styles.window}
      isVisible={isOpen && !!source}
      onRequestClose={onClose}>
      {source && <ZoomableImage label={title ?? 'Meal'} onDragAway={onClose} uri={source.uri} />}
      <View pointerEvents="box-none" style={styles.header}>
        <OpacityButton
          accessibilityLabel="Save to photos"
          buttonId="foodImage.downloadButton"
          onPress={() => void downloadFoodImage(source?.uri)}
          style={styles.disc}>
          <TideraCommunityIcon color="primary" name="download" size={30} />
        </OpacityButton>
        <CloseButton buttonId="foodImage.closeButton" onPress={onClose} style={styles.disc} />
      </View>
      {!!title && (
        <View pointerEvents="none" style={styles.footer}>
          <Body style={styles.title}>{title}</Body>
        </View>
      )}
    </TideraModal>
  );
}

/**
 * Header and footer lie over the photo, and their pointerEvents let touches beside the buttons
 * through to it. The disc's radius is half its side of 45, which makes it a circle. Its opacity is
 * joined to the colour as text, so that theme colour must be hex without an alpha of its own.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  window: StyleSheet.absoluteFill,
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    left: 0,
    margin: 8,
    position: 'absolute',
    right: 0,
    top: 30,
  },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.background.primary + HexOpacity.percent47,
    borderRadius: 22.5,
    height: 45,
    justifyContent: 'center',
    width: 45,
  },
  footer: { bottom: 70, left: 10, position: 'absolute', right: 10 },
  title: { textAlign: 'center' },
}));
