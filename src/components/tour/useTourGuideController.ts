import { useMemo } from 'react';

import { getController, type TourController, useTourStore } from './TourController';

/** Idle unless the tour is the one that was started last. */
export function useTourGuideController(tourKey?: string): TourController {
  const state = useTourStore();
  return useMemo(() => getController(state, tourKey), [state, tourKey]);
}
