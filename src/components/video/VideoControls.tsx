/*
 * Draws the panel over a film: an optional title, a row with the play button, the progress slider
 * and, on iOS, a full screen button, then whatever children are passed in. It keeps no state of
 * its own: the playing flag and the position come in as props, and presses go out through the
 * callbacks. The state decides whether the row can be used or is covered by a spinner or an error
 * text.
 */
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { BlurBackground } from '@/design-system/lists/BlurBackground';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';

import { VideoProgressIndicator } from './VideoProgressIndicator';

interface VideoControlsProps {
  state: 'loading' | 'ready' | 'failed';
  isPlaying: boolean;
  /** In seconds, as is the position. */
  duration: number;
  position: number;
  /**
   * An empty title counts as none. The !! in the markup turns it into false, since React Native
   * takes bare strings only inside a Text.
   */
  title?: string;
  /**
   * True is not enough to show the button: it is drawn on iOS alone.
   */
  showFullscreenButton: boolean;
  onEnterFullscreen: () => void;
  onSeek: (to: number) => void;
  onSeekStart: () => void;
  /**
   * Serves for both play and pause. The owner decides from its own state which of them a press
   * means.
   */
  onToggle: () => void;
  children?: ReactNode;
}

/** Floats over the lower end of a film. */
export function VideoControls(props: VideoControlsProps) {
  const { children, duration, isPlaying, onToggle, position, showFullscreenButton, state, title } = props;
  const styles = createStyles(useTheme());
  // Until the film is ready the row is transparent, untouchable and hidden from screen readers,
  // but it stays in the layout. The spinner and the error text are laid over it with absoluteFill
  // and take their height from it, so unmounting it would make them collapse.
  const isReady = state === 'ready';
  return (
    <View style={styles.panel}>
      <BlurBackground />
      {!!title && (
        <Headline numberOfLines={1} style={styles.title}>
          {title}
        </Headline>
      )}
      <View>
        <View
          aria-hidden={!isReady}
          pointerEvents={isReady ? 'auto' : 'none'}
          style={[styles.row, !isReady && styles.hidden]}>
          <OpacityButton
            accessibilityLabel={isPlaying ? 'Pause' : 'Play'}
            buttonId="VideoPlayer.toggle"
            onPress={onToggle}>
            <TideraCommunityIcon color="primary" name={isPlaying ? 'pause' : 'play'} size={40} />
          </OpacityButton>
          <VideoProgressIndicator
            duration={duration}
            onChange={props.onSeek}
            onChangeStart={props.onSeekStart}
            progress={position}
          />
          {showFullscreenButton && Platform.OS === 'ios' && (
            <OpacityButton
              accessibilityLabel="Full screen"
              buttonId="VideoPlayer.fullscreen"
              onPress={props.onEnterFullscreen}>
              <TideraCommunityIcon color="primary" name="fullscreen" size={40} />
            </OpacityButton>
          )}
        </View>
        {state === 'loading' && <LoadingIndicator style={StyleSheet.absoluteFill} />}
        {state === 'failed' && (
          <View style={[StyleSheet.absoluteFill, styles.failure]}>
            <Callout accessibilityRole="alert">The video could not be played.</Callout>
          </View>
        )}
      </View>
      {children}
    </View>
  );
}

/**
 * The panel is pinned to the left, right and bottom of its parent, and its height follows its
 * content. Hiding the overflow clips the blurred ground to the rounded corners.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  panel: {
    borderRadius: 20,
    bottom: 20,
    left: 20,
    overflow: 'hidden',
    paddingLeft: spacing.s,
    paddingRight: spacing.m,
    paddingVertical: spacing.s,
    position: 'absolute',
    right: 20,
  },
  title: { paddingHorizontal: spacing.s },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  hidden: { opacity: 0 },
  failure: { alignItems: 'center', justifyContent: 'center' },
}));
