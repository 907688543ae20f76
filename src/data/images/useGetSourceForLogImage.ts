import { useEffect, useMemo, useState } from 'react';

import { logger } from '@/lib/instrumentation/logger';

import { getImageUrl, type ImageSizeName } from './getImageUrl';
import { getImageByImageKey } from './imageQueries';

/** Where to load a log's photo from: from this phone while it waits for its upload, else from the image host. */
export function useGetSourceForLogImage(
  imageKey: string | null | undefined,
  sizeName: ImageSizeName = 'timelineOrEntryDetail',
): { uri: string } | null {
  const [local, setLocal] = useState<{ imageKey: string; localUrl: string } | null>(null);
  useEffect(() => {
    if (!imageKey) return;
    let isWanted = true; // lists reuse their rows, so another log's key can come before the answer
    getImageByImageKey(imageKey).then(
      (image) => isWanted && setLocal(image),
      (error) => logger.debug('[useGetSourceForLogImage] Could not look for the image', { error }),
    );
    return () => {
      isWanted = false;
    };
  }, [imageKey]);

  const isLocal = local?.imageKey === imageKey;
  const uri = isLocal ? local?.localUrl : imageKey && getImageUrl(imageKey, sizeName);
  return useMemo(() => (uri ? { uri } : null), [uri]);
}
