import type { Place } from './findCrowdedEntries';

/** A little more than half an icon: right beside it a finger reads the line. */
const REACH = 18;

/** The item whose icon lies nearest under a finger. Of two in one place it is the upper one: the active, else the later. */
export function findTouchedIcon<Item extends { id: string }>(
  items: readonly Item[],
  placeOf: (item: Item) => Place,
  touch: Place,
  activeId?: string,
): Item | undefined {
  let touched: Item | undefined;
  let least = REACH;
  for (const item of items) {
    const { x, y } = placeOf(item);
    const distance = Math.hypot(x - touch.x, y - touch.y);
    if (distance > least || (distance === least && touched && touched.id === activeId)) continue;
    touched = item;
    least = distance;
  }
  return touched;
}
