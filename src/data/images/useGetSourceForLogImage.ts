import { useMemo } from 'react';

import { useAnswer } from '@/lib/hooks/useAnswer';

import { getImageUrl, type ImageSizeName } from './getImageUrl';
import { getImageByImageKey } from './imageQueries';

/** Where to load a log's photo from: from this phone while it waits for its upload, else from the image host. */
export function useGetSourceForLogImage(
  imageKey: string | null | undefined,
  sizeName: ImageSizeName = 'timelineOrEntryDetail',
): { uri: string } | null {
  const local = useAnswer(getImageByImageKey, imageKey);
  const uri = local ? local.localUrl : imageKey && getImageUrl(imageKey, sizeName);
  return useMemo(() => (uri ? { uri } : null), [uri]);
}
