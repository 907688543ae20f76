/*
 * Keeps the chosen model on the phone and checks it against the current offer on each render, so
 * an outdated choice is neither returned nor left stored once there is a usable default.
 */
import { useCallback, useEffect } from 'react';

import { usePersistedString } from '@/lib/persisted-state/usePersistedString';

interface Offer {
  availableModelIds: string[];
  defaultModel: string | null;
}

/** Which model answers. A choice that is no longer offered gives way to the default. */
export function useTideraGuideModelSelection({ availableModelIds, defaultModel }: Offer) {
  const [stored, store] = usePersistedString('tidera_guide_selected_model');
  const isOffered = stored !== null && availableModelIds.includes(stored);
  const hasOffer = availableModelIds.length > 0;
  // With 'a' stored, 'b' and 'c' offered and 'b' as default, 'b' is returned at once and then
  // stored. An empty offer overwrites nothing.
  useEffect(() => {
    if (hasOffer && defaultModel && !isOffered) store(defaultModel);
  }, [defaultModel, hasOffer, isOffered, store]);
  const handleModelChange = useCallback(
    (id: string) => {
      if (availableModelIds.includes(id)) store(id);
    },
    [availableModelIds, store],
  );
  return { selectedModel: isOffered ? stored : defaultModel, handleModelChange };
}
