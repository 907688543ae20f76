import { Image } from 'expo-image';

import { getImageUrl } from './getImageUrl';

/** So that a photo does not vanish for a moment when its upload is done. */
export async function preloadImage(imageKey: string): Promise<void> {
  await Image.prefetch([
    getImageUrl(imageKey, 'timelineOrEntryDetail'),
    getImageUrl(imageKey, 'entryDetailBig'),
  ]);
}
