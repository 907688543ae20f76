/*
 * Checks which zone counts as the last one before a night, and how the types of its entries name
 * it.
 */
import { HOUR_MS } from '@/lib/dateHelper/units';
import { sampleEntry } from '@test/sampleEntry';

import { getMostRecentZoneInInterval, getZoneTypeDescription } from './useNightZones';

/**
 * Entries lie two hours before the end of their zone: an end at hour 21 puts them at hour 19. A
 * zone given no types has no entries.
 */
const zone = (id: string, end: number, ...types: string[]) => ({
  id,
  userId: null,
  range: [0, end * HOUR_MS] as [number, number],
  stats: {},
  entries: types.map((type) => sampleEntry({ type, timestamp: (end - 2) * HOUR_MS })),
});

test.each([
  ['the meal that ends last', [zone('soup', 20, 'FOOD'), zone('cake', 21, 'FOOD_WITH_MACROS')], 'Last Meal'],
  ['a walk', [zone('cake', 21, 'EXERCISE'), zone('deleted', 22)], 'Last Exercise'],
  ['a walk after a meal', [zone('cake', 21, 'EXERCISE', 'FOOD')], 'Last Exercise Response'],
])('names what came before a night: %s', (_, zones, description) => {
  // "soup" has its entry at hour 18, just inside the window, and loses only because it ends
  // earlier. "deleted" ends last but holds no entry, so it is passed over.
  const found = getMostRecentZoneInInterval(zones, [18 * HOUR_MS, 30 * HOUR_MS]);
  expect(found?.id).toBe('cake');
  expect(found && getZoneTypeDescription(found)).toBe(description);
});
