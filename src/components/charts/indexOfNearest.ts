/** Of two points that are equally near, the earlier in the list. */
export function indexOfNearest(points: readonly { time: Date }[], time: number): number | null {
  let nearest: number | null = null;
  let least = Infinity;
  points.forEach((point, index) => {
    const distance = Math.abs(point.time.getTime() - time);
    if (distance >= least) return;
    least = distance;
    nearest = index;
  });
  return nearest;
}
