import { Image } from 'expo-image';
import { useEffect } from 'react';
import { View } from 'react-native';

import { VideoProgressIndicator } from '@/components/video/VideoProgressIndicator';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { useCallbackOnce } from '@/lib/hooks/useCallbackOnce';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useAudio } from '@/platform/useAudio';

const STARTED_FROM = 0.01;
const HEARD_FROM = 0.9;

interface ArticleAudioProps {
  url: string;
  title: string;
  artist: string;
  picture?: string;
  onHeard: () => void;
}

/** Reads an article out. */
export function ArticleAudio({ artist, onHeard, picture, title, url }: ArticleAudioProps) {
  const styles = createStyles(useTheme());
  const { isPlaying, length, position, seek, toggle } = useAudio(url);
  const reportStarted = useCallbackOnce(() => posthogCapture('Audio Started', { title }));
  const reportHeard = useCallbackOnce(() => {
    posthogCapture('Audio Complete', { title });
    onHeard();
  });
  const share = length ? position / length : 0;
  useEffect(() => {
    if (share >= STARTED_FROM) reportStarted();
    if (share >= HEARD_FROM) reportHeard();
  }, [reportHeard, reportStarted, share]);
  return (
    <View style={styles.player}>
      <Image contentFit="cover" source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <Callout numberOfLines={1}>{title}</Callout>
        <Footnote color="secondary" numberOfLines={1}>
          {artist}
        </Footnote>
        <VideoProgressIndicator
          duration={length || 1}
          label="Position in the recording"
          onChange={seek}
          onChangeStart={() => {}}
          progress={position}
        />
      </View>
      <OpacityButton
        accessibilityLabel={isPlaying ? 'Pause' : 'Listen to the article'}
        buttonId="article.playAudio"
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
    padding: spacing.m,
  },
  picture: { backgroundColor: colors.background.tertiary, borderRadius: 8, height: 56, width: 56 },
  texts: { flex: 1 },
}));
