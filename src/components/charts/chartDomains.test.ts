/*
 * Pins down the numbers behind the charts' scales: value ranges, padded time ranges, the shift
 * that keeps a box inside, and the wording of axis times. Each case is a plain input with its
 * exact result.
 */
import {
  calculateDynamicYValues,
  getMetricsMaxDomain,
  padTimeRangeByMillis,
  padTimeRangeByPercent,
} from './chartDomains';
import { formatAxisTime } from './formatAxisTime';
import { keepInside } from './keepInside';

const points = (...values: number[]) => values.map((value) => ({ value }));
const BOUNDS = { lowerBound: 70, upperBound: 250 };

// Values of -1 stand for gaps and must not lower the minimum, so they give the same default as no
// points. Bounds cut off what lies beyond them: 40 and 300 become 70 and 250.
test.each([
  ['no points', [], undefined, [60, 150]],
  ['only filler points', [-1, -1], undefined, [60, 150]],
  ['readings within the bounds', [100, 105, 180, 175], BOUNDS, [70, 190]],
  ['readings beyond the bounds', [40, 300], BOUNDS, [70, 250]],
  ['a lower floor', [52], { ...BOUNDS, lowerBound: 55 }, [55, 150]],
])('levels of a chart with %s', (_name, values, bounds, [min, max]) => {
  expect(calculateDynamicYValues(points(...values), bounds)).toEqual({
    minYDataValue: min,
    maxYDataValue: max,
  });
});

// No points give 180. Otherwise the maximum is rounded and kept at 140 or more, so 140.4 gives 140
// and 140.6 gives 141.
test('the largest value is at least the target', () => {
  expect([[], [139.6], [140.4], [140.6]].map((values) => getMetricsMaxDomain(points(...values)))).toEqual([
    180, 140, 140, 141,
  ]);
});

// A tenth of one hour is 6 minutes, so the half hour applies; a tenth of ten hours is a full hour.
// In the last case the start moves back 7 minutes to minute 53 and rounds to 60, while the end at
// 127.5 rounds up to 135.
test('widens a range by half an hour at least, and to round minutes', () => {
  const hour = 3_600_000;
  expect(padTimeRangeByPercent([0, hour], 0.1)).toEqual([-hour / 2, 1.5 * hour]);
  expect(padTimeRangeByPercent([0, 10 * hour], 0.1)).toEqual([-hour, 11 * hour]);
  const options = { roundToNearestMins: 15, padStartOnly: true } as const;
  expect(padTimeRangeByMillis([hour, 2 * hour + 450_000], 420_000, options)).toEqual([hour, 2.25 * hour]);
});

// Subtracting 20, half the box, gives its left edge: 0 and 260 are the outermost places for a
// width of 40 in 300.
test('keeps a box inside the chart', () => {
  expect([5, 150, 295].map((x) => x + keepInside(x, 40, 300) - 20)).toEqual([0, 130, 260]);
});

// The largest unit that begins at that moment decides the text: year, month, then day. A Sunday is
// written with its month instead of its weekday.
test.each([
  ['2025-06-17T15:30', 'all', '3:30'],
  ['2025-06-17T15:00', 'all', '3 PM'],
  ['2025-06-17T00:00', 'all', 'Tue 17'],
  ['2025-06-15T00:00', 'all', 'Jun 15'],
  ['2025-06-01T00:00', 'all', 'Jun'],
  ['2025-01-01T00:00', 'no-time', '2025'],
  ['2025-06-17T15:00', 'no-time', ''],
  ['2025-06-17T00:00', 'time', '12 AM'],
] as const)('%s with "%s" reads "%s"', (time, format, text) => {
  expect(formatAxisTime(new Date(time), format)).toBe(text);
});
