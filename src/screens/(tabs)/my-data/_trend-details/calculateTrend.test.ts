/*
 * Checks where a change of level is found, when none is reported, and how the time since the
 * change is worded.
 */
import { calculateTrend, getTrendAvgForDuration } from './calculateTrend';

/**
 * The index stands in for the timestamp, as the calculation reads only the order and the values.
 */
const points = (...values: number[]) => values.map((value, day) => ({ value, timestamp: day }));

test('finds the point from which a metric keeps to another level', () => {
  expect(calculateTrend(points(10, 10, 10, 30, 30, 30, 30))).toMatchObject({
    breakpointIdx: 3,
    stats: { mean1: 10, mean2: 30, std1: 0, std2: 0 },
  });
});

// In the last case -1 is clamped to 0 and ignored. The split at index 2 then has the widest gap,
// 92 - 20 - 16 = 56, but only one known value before it. The split at index 3 reaches just 60 - 20
// = 40, so nothing is returned.
test.each([
  ['too few points', [10, 30, 30, 30, 30]],
  ['a level that stays', [20, 20, 20, 20, 20, 20, 20]],
  ['levels within their usual spread', [10, 30, 12, 28, 14, 33, 12, 30]],
  ['a single value on the better side of a wider gap', [-1, 20, 60, 100, 100, 100, 100]],
])('finds nothing in %s', (_, values) => {
  expect(calculateTrend(points(...values))).toBeNull();
});

// Only the length of the later part counts, so an array of empty slots will do. Weeks are rounded
// down to whole ones.
test.each([
  ['7d', 1, '1 day avg'],
  ['14d', 5, '5 days avg'],
  ['30d', 5, '2 weeks avg'],
] as const)('%s with %d points since the change reads %s', (duration, since, text) => {
  expect(getTrendAvgForDuration({ secondChunk: Array(since) }, duration)).toBe(text);
});
