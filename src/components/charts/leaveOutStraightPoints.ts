interface SeriesPoint {
  timestamp: number;
  value: number;
}

/** How far a straight line may pass a point that is left out, in mg/dL. A smooth one bends a little further. */
const TOLERANCE = 0.25;

/**
 * Leaves out what a line passes through anyway. A series has a point for each minute, but bends only at the readings,
 * so this makes a line a fifth as long to draw. The first point that is not drawn stays, for it breaks the line.
 */
export function leaveOutStraightPoints<P extends SeriesPoint>(
  points: readonly P[],
  isDrawn: (point: P) => boolean,
): P[] {
  const kept: P[] = [];
  let corner: P | undefined;
  let slope = 0;
  for (const [index, point] of points.entries()) {
    if (!isDrawn(point)) {
      if (corner) kept.push(point);
      corner = undefined;
      continue;
    }
    const next = points[index + 1];
    const passesThroughNext =
      corner &&
      next &&
      isDrawn(next) &&
      Math.abs(corner.value + slope * (next.timestamp - corner.timestamp) - next.value) <= TOLERANCE;
    if (passesThroughNext) continue;
    kept.push(point);
    corner = point;
    slope = next ? (next.value - point.value) / (next.timestamp - point.timestamp) : 0;
  }
  return kept;
}
