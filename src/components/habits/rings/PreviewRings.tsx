/*
 * Draws three nested rings from values that the caller passes in, without looking up any habit
 * itself.
 */
import { ConcentricRings } from './ConcentricRings';
import { DEFAULT_RINGS_SIZE, layOutRings } from './ringLayout';
import { type HabitRingProps, SingleRing } from './SingleRing';

interface PreviewRingsProps {
  /** The outer ring first. */
  rings: readonly [HabitRingProps, HabitRingProps, HabitRingProps];
  size?: number;
}

/** Rings of given values. */
export function PreviewRings({ rings, size = DEFAULT_RINGS_SIZE }: PreviewRingsProps) {
  // Nothing is rounded here. At size 65 the stroke is 6 and the sizes are 65, 49 and 33.
  const { sizes, strokeWidth } = layOutRings(size);
  return (
    <ConcentricRings size={size}>
      {sizes.map((ringSize, slot) => {
        const ring = rings[slot];
        return ring && <SingleRing key={slot} {...ring} size={ringSize} strokeWidth={strokeWidth} />;
      })}
    </ConcentricRings>
  );
}
