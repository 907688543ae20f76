/*
 * Fetches the models while `enabled`, and gives NONE until a valid answer has come. A failed or
 * malformed answer is logged and leaves the state as it was. The hook itself asks again only when
 * it is enabled anew or mounted anew.
 */
import { useEffect, useState } from 'react';

import { logger } from '@/lib/instrumentation/logger';

import { getTideraGuideModelsQuery } from './getTideraGuideModelsQuery';

export interface TideraGuideModel {
  id: string;
  name: string;
}

interface TideraGuideModels {
  availableModels: TideraGuideModel[];
  defaultModel: string | null;
}

const NONE: TideraGuideModels = { availableModels: [], defaultModel: null };

/** The language models that the member can choose from. Without them the service takes its own. */
export function useAvailableTideraGuideModels(enabled: boolean): TideraGuideModels {
  const [models, setModels] = useState(NONE);
  useEffect(() => {
    if (!enabled) return undefined;
    let isGone = false;
    const load = async () => {
      try {
        const loaded = await getTideraGuideModelsQuery();
        if (!loaded) throw new Error('No models');
        const { availableModels, defaultModel } = loaded;
        // A null defaultModel is allowed in NONE but not in an answer, where it makes the whole
        // payload invalid.
        if (!Array.isArray(availableModels) || typeof defaultModel !== 'string')
          return logger.warn('[useAvailableTideraGuideModels] Invalid response payload');
        if (!isGone) setModels({ availableModels, defaultModel });
      } catch (error) {
        logger.error('[useAvailableTideraGuideModels] Failed to fetch models', { error });
      }
    };
    void load();
    return () => {
      isGone = true;
    };
  }, [enabled]);
  // The state outlives being disabled, so the last list is back at once while a new one loads.
  return enabled ? models : NONE;
}
