/*
 * Takes the zone's id from the route and hands it to the container that loads the zone.
 */
import { useRoute } from '@react-navigation/native';

import { useLeaveWithoutId } from '@/components/entries/useLeaveWithoutId';
import type { RouteOf } from '@/navigation/core/routes';

import { GlucoseResponseContainer } from './_components/GlucoseResponseContainer';

const CANNOT_OPEN = { text1: 'Cannot open zone details. Please try again later.' };

/** One zone in depth: its line, its score and what made it. */
export function GlucoseResponse() {
  const { params } = useRoute<RouteOf<'GlucoseResponse'>>();
  // Called on each render, with or without an id, since a hook may not sit behind a condition. An
  // empty id draws nothing, just as an absent one does.
  useLeaveWithoutId(params?.zoneId, 'ZoneAnalysis - id is null', CANNOT_OPEN);
  return params?.zoneId ? <GlucoseResponseContainer zoneId={params.zoneId} /> : null;
}
