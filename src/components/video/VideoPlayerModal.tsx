import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GlassCircleButton } from '@/design-system/buttons/GlassCircleButton';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { TideraModal } from '@/design-system/sheets/TideraModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { logger } from '@/lib/instrumentation/logger';
import { FilmPlayer } from '@/platform/FilmPlayer';

interface Video {
  videoUrl: string;
  title: string;
}

interface VideoPlayerModalProps extends Video {
  isVisible: boolean;
  onDismiss: () => void;
}

/** Shows a film over the whole screen, such as one on how something is done. */
export function VideoPlayerModal({ isVisible, onDismiss, ...video }: VideoPlayerModalProps) {
  const styles = createStyles(useTheme());
  return (
    <TideraModal contentContainerStyle={styles.window} isVisible={isVisible} onBackdropPress={onDismiss}>
      {isVisible && <Player {...video} onClose={onDismiss} />}
    </TideraModal>
  );
}

function Player({ onClose, title, videoUrl }: Video & { onClose: () => void }) {
  const styles = createStyles(useTheme());
  const { bottom, top } = useSafeAreaInsets();
  const [hasFailed, setHasFailed] = useState(false);
  const reportFailure = useCallback(
    (error: string) => {
      logger.error('[VideoPlayer] Error loading video', { error, url: videoUrl });
      setHasFailed(true);
    },
    [videoUrl],
  );
  return (
    <View style={[styles.window, { paddingBottom: bottom, paddingTop: top }]}>
      <View style={styles.header}>
        <Headline numberOfLines={2} style={styles.title}>
          {title}
        </Headline>
        <GlassCircleButton
          accessibilityLabel="Close video"
          buttonId="VideoPlayerModal.Close"
          icon="close"
          onPress={onClose}
        />
      </View>
      <View style={styles.picture}>
        {hasFailed ? (
          <ScreenNotice
            message="Check your connection, then open it again."
            title="The video could not be played"
          />
        ) : (
          <FilmPlayer onError={reportFailure} url={videoUrl} />
        )}
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  window: { backgroundColor: colors.background.primary, flex: 1 },
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  title: { flex: 1 },
  picture: { flex: 1, justifyContent: 'center' },
}));
