/** In degrees times radius: the round ends of two segments and a gap that can be seen. */
const GAP = 75;
const SHORTEST_SEGMENT = 0.1;

interface RingShape {
  center: number;
  radius: number;
  strokeWidth: number;
}

/** One of `count` segments of a ring, from the top on, clockwise. The round ends reach beyond it. */
export function segmentPath(
  index: number,
  count: number,
  { center, radius, strokeWidth }: RingShape,
): string {
  const gap = (GAP / radius) * strokeWidth;
  const start = -90 + (360 / count) * index + gap / 2;
  const sweep = Math.max(SHORTEST_SEGMENT, 360 / count - gap);
  return arcPath(start, sweep, { center, radius });
}

/** An arc of less than a full turn, in degrees; the top is at -90. */
export function arcPath(
  start: number,
  sweep: number,
  { center, radius }: Omit<RingShape, 'strokeWidth'>,
): string {
  const pointAt = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${center + radius * Math.cos(angle)} ${center + radius * Math.sin(angle)}`;
  };
  return `M ${pointAt(start)} A ${radius} ${radius} 0 ${sweep > 180 ? 1 : 0} 1 ${pointAt(start + sweep)}`;
}
