/*
 * Fills expo-image's cache with the background pictures of the pages after the first, one second
 * after mounting or a change of the pages array.
 */
import { Image } from 'expo-image';
import { useEffect } from 'react';

import type { UserFeedPage } from '@/data/insights/UserFeed';

import { getOptimizedImageUrl } from './getOptimizedImageUrl';

const DELAY_MS = 1000;

/** Loads the pictures of later pages while the first one is read. */
export function usePrefetchedPictures(pages: readonly UserFeedPage[]): void {
  useEffect(() => {
    const pictures = pages
      .slice(1)
      .flatMap(({ pageBackgroundImage }) =>
        pageBackgroundImage ? [getOptimizedImageUrl(pageBackgroundImage)] : [],
      );
    if (!pictures.length) return;
    const timer = setTimeout(() => void Image.prefetch(pictures).catch(() => {}), DELAY_MS);
    // Leaving within that second, or getting a new array, cancels the pending load.
    return () => clearTimeout(timer);
  }, [pages]);
}
