export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const GAP = 8;

const isOver = (a: Box, b: Box) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

/**
 * Where a toast covers none of the others, as near to its home as can be: the distance to go, below 0 upwards. Where
 * all is full it covers as few as it can.
 */
export function findFreePlace(
  home: Box,
  others: readonly Box[],
  { top, bottom }: { top: number; bottom: number },
): number {
  const countCovered = (way: number) =>
    others.filter((other) => isOver({ ...home, y: home.y + way }, other)).length;
  const ways = others
    .flatMap(({ y, height }) => [y - GAP - home.height - home.y, y + height + GAP - home.y])
    .filter((way) => home.y + way >= top && home.y + home.height + way <= bottom)
    .sort((a, b) => Math.abs(a) - Math.abs(b));
  let best = 0;
  let fewest = countCovered(0);
  for (const way of ways) {
    if (fewest === 0) break;
    const covered = countCovered(way);
    if (covered < fewest) [best, fewest] = [way, covered];
  }
  return best;
}
