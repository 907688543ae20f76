/*
 * Opens one film in a modal, where it plays by itself once loaded, with a close button in the
 * upper right corner. The parent owns the visibility: the close button and a press on the backdrop
 * only call onDismiss, and the parent has to pass isVisible as false. The player is mounted only
 * while visible, so each opening starts with fresh state.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { TideraModal } from '@/design-system/sheets/TideraModal';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { VideoPlayer } from './VideoPlayer';

interface VideoPlayerModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  videoUrl: string;
  title: string;
}

/** Shows a film over the whole screen, such as one on how something is done. */
export function VideoPlayerModal({ isVisible, onDismiss, title, videoUrl }: VideoPlayerModalProps) {
  const styles = createStyles(useTheme());
  // The close button is positioned absolutely and ignores the padding of the window, so the top
  // inset is added to it separately: an inset of 47 puts it at 51, and no inset puts it at 10.
  const { bottom, top } = useSafeAreaInsets();
  return (
    <TideraModal contentContainerStyle={styles.window} isVisible={isVisible} onBackdropPress={onDismiss}>
      {isVisible && (
        <View style={[styles.window, { paddingBottom: bottom, paddingTop: top }]}>
          <VideoPlayer autohideControls autoplay showFullscreenButton={false} title={title} url={videoUrl} />
          <OpacityButton
            accessibilityLabel="Close video"
            buttonId="VideoPlayerModal.Close"
            containerStyle={[styles.closePlace, { top: top ? top + 4 : 10 }]}
            onPress={onDismiss}
            style={styles.close}>
            <TideraIcon color="white" name="close" size={24} />
          </OpacityButton>
        </View>
      )}
    </TideraModal>
  );
}

/**
 * The window style is used twice, for the modal's container and for the view inside it. Its flex
 * gives the player, which fills its parent, a height to fill. The radius of close is half its side
 * of 44, which makes a circle.
 */
const createStyles = stylesFromTheme(({ colors, dangerouslyUsePaletteColors }) => ({
  window: { backgroundColor: colors.background.primary, flex: 1 },
  closePlace: { position: 'absolute', right: 16 },
  close: {
    alignItems: 'center',
    backgroundColor: dangerouslyUsePaletteColors.gray[900] + HexOpacity.percent50,
    borderRadius: 22,
    height: 44,
    justifyContent: 'center',
    width: 44,
  },
}));
