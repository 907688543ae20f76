/*
 * Checks that a thinned series still draws the same line. One test measures how far the left-out
 * points lie from the line through the kept ones; the other names the exact minutes that must
 * remain around a gap.
 */
import { MINUTE_MS } from '@/lib/dateHelper/units';

import { leaveOutStraightPoints } from './leaveOutStraightPoints';

/** A point for each minute between readings every five minutes, with two decimals as in a series. */
const seriesOf = (readings: number[]) =>
  readings.flatMap((value, index) => {
    // The last reading has no next one, so its five points stay level.
    const next = readings[index + 1] ?? value;
    return Array.from({ length: 5 }, (_, minute) => ({
      timestamp: (index * 5 + minute) * MINUTE_MS,
      value: Math.round((value + ((next - value) * minute) / 5) * 100) / 100,
    }));
  });

test('stays at the line through all points, also where it bends a little at each reading', () => {
  const points = seriesOf(Array.from({ length: 60 }, (_, index) => 100 + Math.round((index * index) / 20)));
  const kept = leaveOutStraightPoints(points, () => true);
  expect(kept.length).toBeLessThan(points.length / 3);
  const distances = points.map(({ timestamp, value }) => {
    const after = kept.findIndex((point) => point.timestamp >= timestamp);
    const [one, other] = [kept[Math.max(0, after - 1)]!, kept[after]!];
    // At the first point both neighbours are the same one; the 1 avoids dividing zero by zero.
    const part = (timestamp - one.timestamp) / (other.timestamp - one.timestamp || 1);
    return Math.abs(one.value + part * (other.value - one.value) - value);
  });
  expect(Math.max(...distances)).toBeLessThan(0.5);
});

test('keeps both ends of a piece, and the break between two', () => {
  const points = seriesOf([100, 110, 120, 130]);
  const minutes = leaveOutStraightPoints(points, ({ value }) => value < 107 || value > 111).map(
    ({ timestamp }) => timestamp / MINUTE_MS,
  );
  // Values rise by 2 a minute. Minute 3 (106) ends the first piece, 4 (108) breaks the line and 6
  // (112) starts the second. At 15 the rise stops at 130, and 19 is the end.
  expect(minutes).toEqual([0, 3, 4, 6, 15, 19]);
});
