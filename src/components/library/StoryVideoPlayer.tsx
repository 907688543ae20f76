import { Image } from 'expo-image';
import { useCallback, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { FilmPlayer } from '@/platform/FilmPlayer';

interface StoryVideoPlayerProps {
  url: string;
  thumbnailUrl: string;
  slug: string;
  style?: StyleProp<ViewStyle>;
}

/** A film behind its picture. It loads once the member starts it. */
export function StoryVideoPlayer({ slug, style, thumbnailUrl, url }: StoryVideoPlayerProps) {
  const styles = createStyles(useTheme());
  const [state, setState] = useState<'waiting' | 'playing' | 'failed'>('waiting');
  const fail = useCallback(
    (error: string) => {
      logger.error('[VideoPlayer] Error loading video', { error, url });
      setState('failed');
    },
    [url],
  );
  const play = () => {
    posthogCapture('library/story-show - Video played', { slug });
    setState('playing');
  };
  if (state === 'playing')
    return (
      <View style={[styles.box, style]}>
        <FilmPlayer onError={fail} url={url} />
      </View>
    );
  return (
    <View style={[styles.box, style]}>
      <Image contentFit="cover" source={thumbnailUrl} style={StyleSheet.absoluteFill} />
      <OpacityButton
        accessibilityLabel="Play video"
        buttonId="StoryVideoPlayer.play"
        onPress={play}
        style={styles.play}>
        <TideraCommunityIcon color="white" name="play" size={40} />
      </OpacityButton>
      {state === 'failed' && (
        <Callout accessibilityRole="alert" style={styles.failure}>
          The video could not be played. Try again.
        </Callout>
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, dangerouslyUsePaletteColors }) => ({
  box: {
    alignItems: 'center',
    backgroundColor: colors.background.tertiary,
    borderRadius: 12,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  play: {
    alignItems: 'center',
    backgroundColor: `${dangerouslyUsePaletteColors.gray[900]}99`,
    borderRadius: 36,
    height: 72,
    justifyContent: 'center',
    width: 72,
  },
  failure: {
    backgroundColor: colors.background.primary,
    borderRadius: 8,
    bottom: 12,
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 4,
    position: 'absolute',
  },
}));
