import { BUILD_IMAGEKIT_URL, type ImageOptions } from '@/constants/buildImagekitUrl';
import { DEFAULT_IMAGE_SIZE, TIDERA_ENV } from '@/constants/environment';
import { Layout } from '@/constants/Layout';

const square = (edge: number) => ({ height: edge, width: edge });

export const IMAGE_SIZES_USED_ACROSS_THE_APP = {
  timelineOrEntryDetail: square(DEFAULT_IMAGE_SIZE),
  entryDetailBig: square(Layout.screen.width),
};
export type ImageSizeName = keyof typeof IMAGE_SIZES_USED_ACROSS_THE_APP;

/** Where the image host has a log's photo in one of the sizes that the app shows. */
export const getImageUrl = (
  imageKey: string,
  sizeName: ImageSizeName,
  options: ImageOptions = {},
  cacheBust = false,
): string =>
  BUILD_IMAGEKIT_URL(TIDERA_ENV || undefined, imageKey, cacheBust, {
    ...options,
    ...IMAGE_SIZES_USED_ACROSS_THE_APP[sizeName],
  });
