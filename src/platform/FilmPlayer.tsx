import { useVideoPlayer, type VideoPlayerEvents, VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';

export interface FilmHandle {
  /** Goes to a time in seconds. */
  seek: (to: number) => void;
  /** Stops a film that its own controls have started. */
  pause: () => void;
  /** Shows the film in the phone's own player. */
  enterFullscreen: () => void;
}

export interface FilmPlayerProps {
  ref?: Ref<FilmHandle>;
  url: string;
  isPlaying: boolean;
  /** The phone's own controls. */
  hasControls?: boolean;
  fit?: 'contain' | 'cover';
  /** The film can be played; tells how many seconds it has. */
  onLoad?: (duration: number) => void;
  onProgress?: (currentTime: number, duration: number) => void;
  onEnd?: () => void;
  onFullscreenExit?: () => void;
  onError: (message: string) => void;
}

const SECONDS_BETWEEN_REPORTS = 0.25;

/** A film from the net that fills its parent. It keeps the display awake, and plays on in a corner when the member leaves the app. */
export function FilmPlayer(props: FilmPlayerProps) {
  const { fit = 'contain', hasControls = false, isPlaying, onFullscreenExit, ref, url } = props;
  const view = useRef<VideoView>(null);
  const player = useVideoPlayer(url, (film) => {
    film.timeUpdateEventInterval = SECONDS_BETWEEN_REPORTS;
    film.keepScreenOnWhilePlaying = true;
  });
  useImperativeHandle(
    ref,
    () => ({
      seek: (to) => (player.currentTime = to),
      pause: () => player.pause(),
      enterFullscreen: () => void view.current?.enterFullscreen(),
    }),
    [player],
  );

  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  useEffect(() => {
    const listen = <Name extends keyof VideoPlayerEvents>(name: Name, listener: VideoPlayerEvents[Name]) =>
      player.addListener(name, listener);
    const subscriptions = [
      listen('sourceLoad', ({ duration }) => latest.current.onLoad?.(duration)),
      listen('timeUpdate', ({ currentTime }) => latest.current.onProgress?.(currentTime, player.duration)),
      listen('playToEnd', () => latest.current.onEnd?.()),
      listen('statusChange', ({ error }) => error && latest.current.onError(error.message)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [player]);
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [isPlaying, player]);

  return (
    <VideoView
      allowsPictureInPicture
      contentFit={fit}
      nativeControls={hasControls}
      onFullscreenExit={onFullscreenExit}
      player={player}
      ref={view}
      startsPictureInPictureAutomatically={isPlaying}
      style={StyleSheet.absoluteFill}
    />
  );
}
