/*
 * Draws three nested slots, each either the ring of a chosen habit or a plain filler. One layout
 * gives the sizes and the stroke for both kinds, so a slot keeps its place when a habit is chosen
 * for it.
 */
import type { SupportedTargetMetricType } from '@/data/gql/enums';

import { ConcentricRings } from './ConcentricRings';
import { FillerRing } from './FillerRing';
import { DEFAULT_RINGS_SIZE, layOutRings } from './ringLayout';
import { type HabitRingProps, SingleRing } from './SingleRing';

export type FillableRing = (HabitRingProps & { ringKey: SupportedTargetMetricType }) | 'not_selected';

interface FillableRingsProps {
  /** The outer ring first. */
  rings: readonly [FillableRing, FillableRing, FillableRing];
  size?: number;
}

/** The habits chosen so far, and room for the others. */
export function FillableRings({ rings, size = DEFAULT_RINGS_SIZE }: FillableRingsProps) {
  // At size 45 the stroke rounds to 4 and the gap to 1, so the sizes are 45, 35 and 25.
  const { sizes, strokeWidth } = layOutRings(size, { onWholePoints: true });
  return (
    <ConcentricRings size={size}>
      {rings.map((ring, slot) => {
        const ringSize = sizes[slot] ?? 0;
        if (ring === 'not_selected')
          return <FillerRing key={`empty-${slot}`} size={ringSize} strokeSize={strokeWidth} />;
        // The key is taken out because SingleRing has no such prop; another habit in the same slot
        // gets a new key and so mounts a new ring.
        const { ringKey, ...props } = ring;
        return <SingleRing key={`${ringKey}-${slot}`} {...props} size={ringSize} strokeWidth={strokeWidth} />;
      })}
    </ConcentricRings>
  );
}
