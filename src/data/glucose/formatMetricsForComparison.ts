import { MINUTE_MS } from '@/lib/dateHelper/units';

/** Lays series of several zones over one axis: each time becomes the whole minutes since the first point, or since 1970. */
export function formatMetricsForComparison<P extends { time: Date }>(
  points: readonly P[],
  relativeToFirst: boolean,
): (Omit<P, 'time'> & { time: number })[] {
  const base = relativeToFirst ? (points[0]?.time.getTime() ?? 0) : 0;
  return points.map((point) => ({ ...point, time: Math.trunc((point.time.getTime() - base) / MINUTE_MS) }));
}
