import { useEffect, useImperativeHandle, useRef } from 'react';

import type * as phone from './FilmPlayer';

/** A film from the net that fills its parent. */
export function FilmPlayer(props: phone.FilmPlayerProps) {
  const { fit = 'contain', hasControls = false, isPlaying, ref, url } = props;
  const { onEnd, onError, onLoad, onProgress } = props;
  const film = useRef<HTMLVideoElement>(null);
  useImperativeHandle(
    ref,
    () => ({
      seek(to) {
        if (film.current) film.current.currentTime = to;
      },
      pause: () => film.current?.pause(),
      enterFullscreen: () => void film.current?.requestFullscreen(),
    }),
    [],
  );
  useEffect(() => {
    // A browser refuses to start a film with sound before anything was pressed.
    if (isPlaying) film.current?.play().catch(() => {});
    else film.current?.pause();
  }, [isPlaying]);
  return (
    <video
      controls={hasControls}
      onEnded={onEnd}
      onError={({ currentTarget }) => onError(currentTarget.error?.message ?? '')}
      onLoadedMetadata={({ currentTarget }) => onLoad?.(currentTarget.duration)}
      onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime, currentTarget.duration)}
      playsInline
      ref={film}
      // Browsers play no streams; the whole film lies beside them.
      src={url.replace(/\.m3u8$/, '/highest.mp4')}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
    />
  );
}
