/*
 * Turns a Vimeo address into one on the stream or player host if the film's number is in the table
 * of moved films. The form of the old path decides between file, stream and player page. Any other
 * address comes back as it was given, undefined included.
 */
import { configuration } from '@/platform/configuration';

import { movedVideos } from './movedVideos';

/**
 * Anchored at the start, so that notvimeo.com does not fit. The one captured group is the film's
 * number.
 */
const VIMEO =
  /^https?:\/\/(?:(?:www|player)\.)?vimeo\.com\/(?:(?:video|external|progressive_redirect\/playback)\/)?(\d+)/i;
const KEPT_SETTINGS = ['autoplay', 'muted', 'loop'];

export const getMuxPlaybackId = (vimeoId: string | undefined): string | undefined =>
  vimeoId && Object.hasOwn(movedVideos, vimeoId) ? movedVideos[vimeoId]?.playbackId : undefined;

/** Where a film is played today. Addresses on its former host still stand in older content. */
export function resolveVideoUrl(address: string): string;
export function resolveVideoUrl(address: string | undefined): string | undefined;
export function resolveVideoUrl(address: string | undefined): string | undefined {
  const id = address?.match(VIMEO)?.[1];
  const film = id && Object.hasOwn(movedVideos, id) ? movedVideos[id] : undefined;
  if (!address || !film) return address;

  // Parsed after the early return, because new URL throws on text that is no full address.
  const { pathname, searchParams } = new URL(address);
  const { VIDEO_PLAYER_URL = '', VIDEO_URL = '' } = configuration;
  if (pathname.includes('progressive_redirect') || /\.mp4$/i.test(pathname))
    return `${VIDEO_URL}/${film.playbackId}/${film.mp4Name}`;
  if (/\.m3u8$/i.test(pathname)) return `${VIDEO_URL}/${film.playbackId}.m3u8`;
  // A setting counts when it is exactly 1: autoplay=1&muted=1&loop=0 becomes
  // autoplay=true&muted=true.
  const settings = KEPT_SETTINGS.filter((key) => searchParams.get(key) === '1').map((key) => `${key}=true`);
  return `${VIDEO_PLAYER_URL}/${film.playbackId}${settings.length ? `?${settings.join('&')}` : ''}`;
}
