/*
 * Plays one film and holds the state that the poster, the controls and the native film share.
 * Presses on the picture and on the panel come together in toggle, which flips isPlaying.
 * FilmPlayer gets that as a prop and reports back through onLoad, onProgress, onEnd and onError,
 * while seeks go to it directly through the ref. It is mounted from the first render and merely
 * transparent until onLoad, because its loading is what makes the state ready.
 */
import { useNavigation } from '@react-navigation/native';
import type { ImageSource } from 'expo-image';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { useTheme } from '@/design-system/theme/useTheme';
import { logger } from '@/lib/instrumentation/logger';
import { resolveVideoUrl } from '@/lib/storyblok/resolveVideoUrl';
import { type FilmHandle, FilmPlayer, type FilmPlayerProps } from '@/platform/FilmPlayer';

import { VideoControls } from './VideoControls';
import { VideoThumbnailOverlayBeforePlay } from './VideoThumbnailOverlayBeforePlay';

export interface VideoPlayerProps extends Pick<FilmPlayerProps, 'fit' | 'url'> {
  thumbnailUrl?: string;
  /** A built-in picture, where there is no address. */
  thumbnail?: ImageSource | number;
  autoplay?: boolean;
  /** The controls hide when the film starts, and return at a tap. */
  autohideControls?: boolean;
  showFullscreenButton?: boolean;
  title?: string;
  onStateChangedToPlay?: () => void;
  onVideoHasEnded?: () => void;
  /** Stands under the controls. */
  BottomControlsComponent?: ReactNode;
}

/** A film with its picture before the start and its own controls. It fills its parent. */
export function VideoPlayer({
  autohideControls = false,
  autoplay = false,
  BottomControlsComponent,
  fit,
  onStateChangedToPlay,
  onVideoHasEnded,
  showFullscreenButton = true,
  thumbnail,
  thumbnailUrl,
  title,
  url,
}: VideoPlayerProps) {
  const { colors } = useTheme();
  const navigation = useNavigation();
  const film = useRef<FilmHandle>(null);
  // A ref rather than state, because nothing drawn depends on it. Only toggle reads it, to decide
  // whether the film must first go back to 0.
  const isAtEnd = useRef(false);
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [isPlaying, setIsPlaying] = useState(autoplay);
  // Holds until onLoad brings the real length. With 0 the slider would have an empty range.
  const [duration, setDuration] = useState(1);
  const [position, setPosition] = useState(0);
  const [areControlsVisible, setAreControlsVisible] = useState(true);
  const [isPosterVisible, setIsPosterVisible] = useState(!!(thumbnailUrl || thumbnail));

  // addListener returns its own unsubscribe function, which serves as the cleanup of the effect.
  // Leaving the screen pauses the film, and coming back does not resume it.
  useEffect(() => navigation.addListener('blur', () => setIsPlaying(false)), [navigation]);

  const toggle = () => {
    // While the film loads or after it has failed, a press changes nothing here, so a poster
    // pressed early only disappears.
    if (state !== 'ready') return;
    setIsPlaying(!isPlaying);
    if (isPlaying) return;
    // Reports starts made by a press. Autoplay and the restart after full screen set isPlaying
    // without passing through here.
    onStateChangedToPlay?.();
    if (isAtEnd.current) film.current?.seek(0);
    if (autohideControls) setAreControlsVisible(false);
  };
  // With autohide, a tap while the controls are hidden only brings them back, and the film plays
  // on. The next tap finds them visible and pauses it.
  const handleUserTap = () => {
    if (autohideControls && !areControlsVisible) setAreControlsVisible(true);
    else toggle();
  };

  const reportProgress = (at: number, end: number) => {
    // The last report may fall just short of the length: 141.8 of 142 rounds to 142 on both sides
    // and counts as the end, while 141.4 rounds to 141 and does not.
    isAtEnd.current = Math.round(at) === Math.round(end);
    setPosition(at);
  };
  const seek = (to: number) => {
    film.current?.seek(to);
    // Updates the position at once instead of waiting for the film to report. It also renews
    // isAtEnd: after a move from the end back to 30 of 60 seconds, play goes on from 30 and does
    // not rewind.
    reportProgress(to, duration);
  };

  return (
    <View style={[styles.frame, { backgroundColor: colors.background.tertiary }]}>
      <View style={[StyleSheet.absoluteFill, state !== 'ready' && styles.hidden]}>
        <FilmPlayer
          fit={fit}
          isPlaying={isPlaying}
          onEnd={() => {
            isAtEnd.current = true;
            setAreControlsVisible(true);
            setIsPlaying(false);
            onVideoHasEnded?.();
          }}
          onError={(error) => {
            logger.error('[VideoPlayer] Error loading video', { error, url });
            setState('failed');
          }}
          onFullscreenExit={() => {
            // The phone's player may have paused the film, so it is started anew.
            setIsPlaying(false);
            // The timeout puts this into a later update. Set together, false and true would be
            // batched, and the film would see no change of isPlaying.
            setTimeout(() => setIsPlaying(true));
          }}
          onLoad={(seconds) => {
            setDuration(seconds);
            setState('ready');
            // Autoplay does not go through toggle, so the controls have to be hidden here.
            if (autoplay && autohideControls) setAreControlsVisible(false);
          }}
          onProgress={reportProgress}
          ref={film}
          url={resolveVideoUrl(url)}
        />
      </View>
      <OpacityButton
        accessibilityLabel={title ?? 'Video'}
        activeOpacity={1}
        buttonId="VideoPlayer.picture"
        containerStyle={StyleSheet.absoluteFill}
        onPress={handleUserTap}
      />
      {areControlsVisible && (
        <VideoControls
          duration={duration}
          isPlaying={isPlaying}
          onEnterFullscreen={() => film.current?.enterFullscreen()}
          onSeek={seek}
          onSeekStart={() => isPlaying && toggle()}
          onToggle={toggle}
          position={position}
          showFullscreenButton={showFullscreenButton}
          state={state}
          title={title}>
          {BottomControlsComponent}
        </VideoControls>
      )}
      {isPosterVisible && (
        <VideoThumbnailOverlayBeforePlay
          onPress={() => {
            // Nothing sets this back to true, so the poster is gone until the player is mounted
            // again.
            setIsPosterVisible(false);
            handleUserTap();
          }}
          thumbnail={thumbnail}
          thumbnailUrl={thumbnailUrl}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' }, hidden: { opacity: 0 } });
