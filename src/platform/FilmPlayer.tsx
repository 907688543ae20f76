import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

interface FilmPlayerProps {
  url: string;
  onError: (message: string) => void;
}

/** Plays a film from the net at once, with the phone's own controls. Fills its parent. */
export function FilmPlayer({ onError, url }: FilmPlayerProps) {
  const player = useVideoPlayer(url, (film) => film.play());
  useEffect(() => {
    const subscription = player.addListener('statusChange', ({ error }) => {
      if (error) onError(error.message);
    });
    return () => subscription.remove();
  }, [onError, player]);
  return <VideoView contentFit="contain" nativeControls player={player} style={StyleSheet.absoluteFill} />;
}
