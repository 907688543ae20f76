import { useCallback } from 'react';

import { logger } from '@/lib/instrumentation/logger';
import { convertToURLScheme } from '@/navigation/core/links';
import { openUrl } from '@/platform/openUrl';

import { useHandleInternalLink } from './useHandleInternalLink';

/** Opens a link that somebody has written: in the app where it can, else wherever the phone opens it. */
export function useOpenLink(): (url: string) => void {
  const handleInternalLink = useHandleInternalLink();
  return useCallback(
    (url) => {
      const target = convertToURLScheme(url);
      if (handleInternalLink(target)) return;
      openUrl(target).catch((error) => logger.warn('[useOpenLink] could not open a link', { error }));
    },
    [handleInternalLink],
  );
}
