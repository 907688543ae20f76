/*
 * Shows a recording with its title, the time reached, a bar to seek with and a button to play or
 * pause. Playback itself lives in useAudio, whose position and length drive the text, the bar and
 * the report to the caller. Pressing the button or moving the bar goes straight back to that hook.
 */
import { Image } from 'expo-image';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { formatSeconds } from '@/components/video/formatSeconds';
import { VideoProgressIndicator } from '@/components/video/VideoProgressIndicator';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { useAudio } from '@/platform/useAudio';

interface AudioPlayerProps {
  url: string;
  title: string;
  artist: string;
  /** As it shall be read. */
  date?: string;
  /** The address of a picture. */
  image?: string;
  /**
   * Takes the place of the theme's background; an empty string leaves the theme's colour.
   */
  backgroundColor?: string;
  /** Told while it plays: which share of the recording was heard, from 0 to 1. */
  onProgress?: (share: number) => void;
}

/** Plays a recording, such as an article that is read out. */
export function AudioPlayer(props: AudioPlayerProps) {
  const { artist, backgroundColor, date, image, onProgress, title, url } = props;
  const styles = createStyles(useTheme());
  // While the length is still missing or 0, the bar gets a duration of 1 instead, so it has no
  // zero to divide by.
  const { isPlaying, length, position, seek, toggle } = useAudio(url);
  // Holds the newest callback, so that the reporting effect can depend on length and position
  // alone. If it depended on onProgress, a parent that passes a new function at each render would
  // be told the same share again and again.
  const report = useRef(onProgress);
  // Runs after every render and stands before the reporting effect. React runs effects in their
  // order, so the report goes to the callback of the present render.
  useEffect(() => {
    report.current = onProgress;
  });
  // Reports nothing while either is 0, which avoids a division by zero and leaves out the very
  // start. At second 30 of 120 the caller is told 0.25.
  useEffect(() => {
    if (length && position) report.current?.(position / length);
  }, [length, position]);
  return (
    <View style={[styles.player, backgroundColor ? { backgroundColor } : undefined]}>
      {!!image && <Image contentFit="cover" source={image} style={styles.picture} />}
      <View style={styles.texts}>
        <Callout numberOfLines={2}>{title}</Callout>
        <Footnote color="secondary" numberOfLines={2}>
          {[formatSeconds(position), artist, date].filter(Boolean).join(' · ')}
        </Footnote>
        <VideoProgressIndicator
          duration={length || 1}
          hasTimes={false}
          label="Position in the recording"
          onChange={seek}
          progress={position}
        />
      </View>
      <OpacityButton
        accessibilityLabel={isPlaying ? 'Pause' : 'Play the recording'}
        buttonId="AudioPlayer.toggle"
        onPress={toggle}>
        <TideraCommunityIcon color="primary" name={isPlaying ? 'pause' : 'play'} size={40} />
      </OpacityButton>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  player: {
    alignItems: 'center',
    backgroundColor: colors.background.secondary,
    flexDirection: 'row',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.sm,
  },
  picture: { backgroundColor: colors.background.tertiary, borderRadius: 8, height: 56, width: 56 },
  texts: { flex: 1 },
}));
