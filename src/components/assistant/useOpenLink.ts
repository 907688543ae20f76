import { useCallback } from 'react';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { logger } from '@/lib/instrumentation/logger';
import { convertToURLScheme, SCHEME_PREFIX } from '@/navigation/core/links';
import { openUrl } from '@/platform/openUrl';

import { useHandleInternalLink } from './useHandleInternalLink';

/**
 * Opens a link that somebody has written: in the app where it can, else wherever the phone opens it. The assistant's
 * window makes way for a screen of the app, which would otherwise open behind it.
 */
export function useOpenLink(): (url: string) => void {
  const handleInternalLink = useHandleInternalLink();
  return useCallback(
    (url) => {
      const target = convertToURLScheme(url);
      if (target.startsWith(SCHEME_PREFIX)) useAssistantStore.getState().closeModal();
      if (handleInternalLink(target)) return;
      openUrl(target).catch((error) => logger.warn('[useOpenLink] could not open a link', { error }));
    },
    [handleInternalLink],
  );
}
