import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

interface Props {
  source: number;
  isPlaying: boolean;
}

/** A silent film that fills its parent and never ends. It rests while the app is in the background. */
export function LoopingVideo({ source, isPlaying }: Props) {
  const player = useVideoPlayer(source, (film) => {
    film.loop = true;
    film.muted = true;
    film.allowsExternalPlayback = false;
  });
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [isPlaying, player]);

  return (
    <VideoView contentFit="cover" nativeControls={false} player={player} style={StyleSheet.absoluteFill} />
  );
}
