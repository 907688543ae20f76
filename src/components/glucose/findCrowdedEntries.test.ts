/*
 * Checks which ids lose their icon at two zoom levels.
 */
import type { ChartEntry } from '@/data/glucose/ChartEntry';

import { findCrowdedEntries } from './findCrowdedEntries';

const at = (x: number, type: string): ChartEntry => ({
  id: `${type} ${x}`,
  type,
  timestamp: x,
  x,
  y: 0,
  title: '',
  note: '',
  imageKey: null,
  isExcludedFromZone: false,
  machineState: 'COMPLETE',
  marker: '',
  time: '',
});

test('notes give way to meals and to one another, and come back in a closer view', () => {
  const entries = [at(0, 'NOTE'), at(15, 'FOOD'), at(25, 'SLEEP'), at(50, 'NOTE'), at(60, 'NOTE')];
  const crowdedAt = (zoom: number) => [...findCrowdedEntries(entries, ({ x, y }) => ({ x: x * zoom, y }))];
  // NOTE 0 is 15 from the meal and NOTE 60 is 10 from NOTE 50, both under 20. At zoom 2 these
  // become 30 and 20, which is enough.
  expect(crowdedAt(1)).toEqual(['NOTE 0', 'NOTE 60']);
  expect(crowdedAt(2)).toEqual([]);
});
