import { configuration } from '@/platform/configuration';

/** The address under which the CMS gives a picture in that size; 0 keeps its proportions. */
export function getResizedImage(address: string, width = 500, height = 0): string {
  const isOfCms = address.split(configuration.STORYBLOK_ASSETS_URL || '\n').length === 2;
  return isOfCms ? `${address}/m/${Math.round(width)}x${Math.round(height)}/filters:quality(100)` : address;
}
