/*
 * Checks the fixed start date and the one-week wait at their edges, one second apart, and that a
 * missing or unreadable date answers false to both.
 */
import { isTimeToAnnounce, startedBeforeConnectors } from './announcementTimes';

test.each([
  ['2026-10-14T23:59:59Z', '2026-10-15T00:00:00Z', true, true],
  ['2026-10-15T00:00:00Z', '2026-10-21T23:59:59Z', false, false],
  ['2026-10-15T00:00:00Z', '2026-10-22T00:00:00Z', false, true],
  [undefined, '2026-12-01T00:00:00Z', false, false],
  ['soon', '2026-12-01T00:00:00Z', false, false],
])('who started at %s is asked at %s', (startedAt, now, isOld, isTime) => {
  expect(startedBeforeConnectors(startedAt)).toBe(isOld);
  expect(isTimeToAnnounce(startedAt, Date.parse(now))).toBe(isTime);
});
