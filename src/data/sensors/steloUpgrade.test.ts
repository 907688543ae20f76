/*
 * Checks the pauses to the millisecond: after one closing an offer is due at three full days, not
 * a millisecond sooner. After the fifth it stays away, even 1000 days later.
 */
import { HOUR_MS } from '@/lib/dateHelper/units';

import { isOfferDue } from './steloUpgrade';

const DAY_MS = 24 * HOUR_MS;

test.each([
  [0, 0, true],
  [1, 3 * DAY_MS - 1, false],
  [1, 3 * DAY_MS, true],
  [4, 15 * DAY_MS - 1, false],
  [4, 15 * DAY_MS, true],
  [5, 1000 * DAY_MS, false],
])('an offer closed %s times is due %s ms later: %s', (dismissalCount, later, isDue) => {
  const closed = Date.UTC(2026, 0, 1);
  expect(isOfferDue({ dismissalCount, lastDismissalTimestamp: closed }, closed + later)).toBe(isDue);
});
