import type { ComponentProps } from 'react';

import type * as phone from './FilmPlayer';

const FILL = { position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' } as const;

export const FilmPlayer = ({ onError, url }: ComponentProps<typeof phone.FilmPlayer>) => (
  <video
    autoPlay
    controls
    onError={({ currentTarget }) => onError(currentTarget.error?.message ?? '')}
    playsInline
    src={url}
    style={FILL}
  />
);
