/*
 * Composes a picture's address from a host chosen by environment, a folder and key as the path,
 * and the resizing wishes in the query.
 */
import { PixelRatio } from 'react-native';

import { configuration } from '@/platform/configuration';

const SCREEN_PIXEL_RATIO = PixelRatio.get();
const DEFAULT_QUALITY = 80;

export interface ImageOptions {
  height?: number;
  width?: number;
  devicePixelRatio?: number;
  quality?: number;
}

/** The address of a picture on the image host, which resizes it as the address says. */
export function BUILD_IMAGEKIT_URL(
  environment = 'prod',
  imageKey: string,
  cacheBust = false,
  { height, width, devicePixelRatio, quality }: ImageOptions = {},
  folder = 'food-log',
): string {
  const host = configuration.IMAGE_CDN_URL ?? '';
  const base = environment === 'prod' || environment === 'beta' ? host : `${host}/dev`;
  // A height or width of 0 counts as absent, and without either no pixel ratio is sent.
  const size = [height && `h-${height}`, width && `w-${width}`].filter(Boolean);
  const ratio = size.length ? [`dpr-${devicePixelRatio || SCREEN_PIXEL_RATIO}`] : [];
  // join() puts commas between the parts: height 300 and width 300 at ratio 3 give
  // "h-300,w-300,dpr-3,q-80".
  const transformations = [...size, ...ratio, `q-${quality || DEFAULT_QUALITY}`].join();
  // A new number in each address keeps a cache from answering with an older picture.
  const random = cacheBust ? `&random=${Math.random()}` : '';
  return `${base}/${folder}/${imageKey}.jpg?tr=${transformations}${random}`;
}
