/*
 * Follows one zone live; the observable is rebuilt only when the id changes.
 */
import { useMemo } from 'react';

import { useObservedState } from '@/data/useObservedState';

import { zoneByIdObservable } from './zoneObservables';

export function useZoneById(pubId: string) {
  const zone = useMemo(() => zoneByIdObservable(pubId), [pubId]);
  return useObservedState(zone, 'Error fetching zone: ');
}
