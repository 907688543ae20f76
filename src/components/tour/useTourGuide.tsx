/*
 * Checks a tour key against the known tours and returns the means to start that tour, along with a
 * zone component already bound to the key. A missing or unknown key makes start do nothing and
 * canStart false.
 */
import { useCallback, useMemo } from 'react';

import { getComponents } from '@/components/walkthrough/WalkthroughComponent';
import { startWalkthrough } from '@/components/walkthrough/walkthroughRun';

import { setCurrentTourKey } from './TourController';
import { TourGuideZone, type TourGuideZoneProps } from './TourGuideZone';
import { tours } from './tours';

/**
 * Each call makes a new component type, which React would mount afresh, so the hook keeps one per
 * key.
 */
const createWrappedTourGuideZone = (tourKey: string) => (props: TourGuideZoneProps) => (
  <TourGuideZone {...props} tourKey={tourKey} />
);

/** Lets a screen start a tour, and name the parts of itself to which the tour leads. */
export function useTourGuide(tourKey?: string) {
  const steps = tourKey && Object.hasOwn(tours, tourKey) ? tours[tourKey] : undefined;
  const start = useCallback(() => {
    if (!tourKey || !steps) return;
    // The key goes first, so that zones of this tour recognise it when the first step reports
    // itself.
    setCurrentTourKey(tourKey);
    startWalkthrough({ scenario: steps });
  }, [steps, tourKey]);
  return {
    tourKey,
    start,
    canStart: steps !== undefined,
    TourGuideZone: useMemo(() => (tourKey ? createWrappedTourGuideZone(tourKey) : TourGuideZone), [tourKey]),
    getComponents,
  };
}
