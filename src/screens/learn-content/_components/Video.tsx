/*
 * Fills its container with a player that starts by itself and reports its progress to the video
 * events hook. The ref gives the blur listener a handle to pause playback, since the `isPlaying`
 * prop stays true throughout.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LearnContentExtras, LearnFileContent } from '@/data/library/records/LearnContent';
import { logger } from '@/lib/instrumentation/logger';
import { resolveVideoUrl } from '@/lib/storyblok/resolveVideoUrl';
import { type FilmHandle, FilmPlayer } from '@/platform/FilmPlayer';

import { useVideoEvents } from '../_data/useVideoEvents';

/** A film that plays from the start, and stops when another screen opens. */
export function Video({ content: { title, url } }: { content: LearnFileContent & LearnContentExtras }) {
  // A film counts as started from second 1. Without an `onWatched` callback, reaching 90% only
  // sends the analytics event.
  const reportProgress = useVideoEvents({ title, startedFrom: 1 });
  const navigation = useNavigation();
  const film = useRef<FilmHandle>(null);
  // The returned unsubscribe function is the cleanup. The optional call covers a blur that comes
  // while no player is attached.
  useEffect(() => navigation.addListener('blur', () => film.current?.pause()), [navigation]);
  return (
    <View style={styles.film}>
      <FilmPlayer
        fit="contain"
        hasControls
        isPlaying
        onError={(error) => logger.error('[VideoPlayer] Error loading video', { error, url })}
        onProgress={reportProgress}
        ref={film}
        url={resolveVideoUrl(url)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ film: { flex: 1 } });
