import { chartIconType } from '@/components/charts/chartIconType';
import type { ChartEntry } from '@/data/glucose/ChartEntry';

export interface Place {
  x: number;
  y: number;
}

/** Between the middles of two icons; closer ones would hide the line. */
const ROOM = 20;

const givesWay = (entry: ChartEntry) => ['note', 'lifestyle'].includes(chartIconType(entry));

/** The ids of the notes and the like for whose icons there is no room beside the others. */
export function findCrowdedEntries(
  entries: readonly ChartEntry[],
  placeOf: (entry: ChartEntry) => Place,
): ReadonlySet<string> {
  const taken = entries.filter((entry) => !givesWay(entry)).map(placeOf);
  const crowded = new Set<string>();
  for (const entry of entries.filter(givesWay)) {
    const place = placeOf(entry);
    const hasRoom = taken.every(({ x, y }) => Math.hypot(x - place.x, y - place.y) >= ROOM);
    if (hasRoom) taken.push(place);
    else crowded.add(entry.id);
  }
  return crowded;
}
