/*
 * Checks how nulls and zeros of a zone's row reach the screen.
 */
import { databaseZoneToUiZone } from './databaseZoneToUiZone';

test('leaves out the figures that the backend has not worked out', () => {
  const zone = databaseZoneToUiZone(
    { pubId: 'zone', rangeStart: 1, rangeEnd: 2, score: null, mayUpdate: false, rawGds: 0, updatedAt: 3 },
    [null],
  );
  // Strict equality tells an absent key from an undefined one: the null score must leave no key,
  // while false and 0 stay.
  expect(zone).toStrictEqual({
    id: 'zone',
    userId: null,
    range: [1, 2],
    stats: { mayUpdate: false, glucoseDeltaScore: 0 },
    entries: [],
    updatedAt: 3,
  });
});
