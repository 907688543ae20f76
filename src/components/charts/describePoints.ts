interface DescribedPoint {
  value: number;
  /** Gives "98 mg/dL on Dec 14". Only the points that are named get written. */
  text: () => string;
}

/** A line, or a row of bars, for those who hear it. The points come in the order of time. */
export function describePoints(points: readonly DescribedPoint[]): string | undefined {
  const latest = points.at(-1)?.text();
  if (points.length < 2) return latest;
  const sorted = points.toSorted((one, other) => one.value - other.value);
  return `Lowest ${sorted[0]?.text()}, highest ${sorted.at(-1)?.text()}, latest ${latest}`;
}
