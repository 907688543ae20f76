import { Layout } from '@/constants/Layout';

const DENSITY = 2;

/** Asks the image service for a picture as large as the screen. Any other address stays as it is. */
export function getOptimizedImageUrl(url: string): string {
  if (url.includes('?') || !url.includes('imgix')) return url;
  const { height, width } = Layout.screen;
  return `${url}?&h=${height}&w=${width}&dpr=${DENSITY}`;
}
