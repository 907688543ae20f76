import { useDeferredValue, useState } from 'react';

import { useIsDrawn } from './useIsDrawn';

/**
 * Tells when to draw what can lie behind something else: as soon as it is in view, or once the first frame is on screen,
 * and then in pieces, between which the app answers. What has been drawn stays.
 */
export function useIsDue(isInView: boolean): boolean {
  const isDrawn = useDeferredValue(useIsDrawn());
  const [isDue, setIsDue] = useState(isInView);
  if (!isDue && (isInView || isDrawn)) setIsDue(true);
  return isDue;
}
