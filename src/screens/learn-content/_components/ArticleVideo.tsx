/*
 * Shows an inline player that starts paused and passes its playback progress to the video events
 * hook, which sends the analytics events and calls `onWatched`. The player gets the resolved
 * address, while a loading error is logged with the address as it was handed in.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { logger } from '@/lib/instrumentation/logger';
import { resolveVideoUrl } from '@/lib/storyblok/resolveVideoUrl';
import { type FilmHandle, FilmPlayer } from '@/platform/FilmPlayer';

import { useVideoEvents } from '../_data/useVideoEvents';

interface ArticleVideoProps {
  url: string;
  title: string;
  onWatched: () => void;
}

/** The film of an article. It waits to be started, and stops when another screen opens. */
export function ArticleVideo({ onWatched, title, url }: ArticleVideoProps) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const film = useRef<FilmHandle>(null);
  // `onWatched` runs once playback reaches 90% of a known duration: at second 90 of a film of 100
  // seconds.
  const reportProgress = useVideoEvents({ title, startedFrom: 2, onWatched });
  // `addListener` returns its own unsubscribe function, so returning it makes it the effect's
  // cleanup.
  useEffect(() => navigation.addListener('blur', () => film.current?.pause()), [navigation]);
  return (
    <View style={styles.film}>
      <FilmPlayer
        hasControls
        isPlaying={false}
        onError={(error) => logger.error('[VideoPlayer] Error loading video', { error, url })}
        onProgress={reportProgress}
        ref={film}
        url={resolveVideoUrl(url)}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  film: { backgroundColor: colors.black, height: 200 },
}));
