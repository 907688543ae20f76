const BEGIN = 0.16;
const END = 0.58;

/** The outline on its way from one shape to another, as a polygon wants it. Both lists hold x and y of each point. */
export function pointsForMorph(progress: number, from: readonly number[], to: readonly number[]): string {
  'worklet';
  const time = Math.min(1, Math.max(0, (progress - BEGIN) / (END - BEGIN)));
  const eased = time * time * (3 - 2 * time);
  const at = (index: number) => {
    const start = from[index] ?? 0;
    return start + ((to[index] ?? 0) - start) * eased;
  };
  const points: string[] = [];
  for (let index = 0; index < from.length; index += 2) points.push(`${at(index)},${at(index + 1)}`);
  return points.join(' ');
}
