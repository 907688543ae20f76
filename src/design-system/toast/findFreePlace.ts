import type { LayoutRectangle } from 'react-native';

/** What a toast should not cover. */
export interface Obstacle extends LayoutRectangle {
  /** It gives way only when it need not go far: the page has many of them, and scrolls. */
  isMinor?: boolean;
}

const GAP = 8;
/** How far a toast goes for a minor one. For the others it goes anywhere. */
const WAY_FOR_MINOR = 100;
const WAY_FOR_MAJOR = 10_000;

const isOver = (a: LayoutRectangle, b: LayoutRectangle) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

/**
 * Where a toast covers none of the others, as near to its home as can be: the distance to go, below 0 upwards. Where
 * all is full it covers as few as it can.
 */
export function findFreePlace(
  home: LayoutRectangle,
  others: readonly Obstacle[],
  { top, bottom }: { top: number; bottom: number },
): number {
  const getCost = (way: number) =>
    others
      .filter((other) => isOver({ ...home, y: home.y + way }, other))
      .reduce((cost, { isMinor }) => cost + (isMinor ? WAY_FOR_MINOR : WAY_FOR_MAJOR), Math.abs(way));
  const ways = others
    .flatMap(({ y, height }) => [y - GAP - home.height - home.y, y + height + GAP - home.y])
    .filter((way) => home.y + way >= top && home.y + home.height + way <= bottom);
  return [0, ...ways].reduce((best, way) => (getCost(way) < getCost(best) ? way : best));
}
