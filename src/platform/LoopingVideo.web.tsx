import { Asset } from 'expo-asset';
import { type ComponentProps, useEffect, useRef } from 'react';

import type * as phone from './LoopingVideo';

const FILL = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;

/** The package's player lets a film fail that is paused while it starts. */
export function LoopingVideo({ source, isPlaying }: ComponentProps<typeof phone.LoopingVideo>) {
  const film = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (isPlaying) film.current?.play().catch(() => undefined);
    else film.current?.pause();
  }, [isPlaying]);

  return <video loop muted playsInline ref={film} src={Asset.fromModule(source).uri} style={FILL} />;
}
