/*
 * Tests the rotation and the sentiment that getGlucoseCurveProps derives from a few readings. The
 * first table probes the limits for a single reading, the second how the change over time adds to
 * them.
 */
import { MINUTE_MS } from '@/lib/dateHelper/units';

import { getGlucoseCurveProps } from './getGlucoseCurveProps';

/** Readings by how many minutes ago they were taken. */
const curve = (...readings: [minutesAgo: number, value: number][]) =>
  getGlucoseCurveProps(
    readings.map(([minutesAgo, value]) => ({
      value,
      kind: 'directRead',
      time: (60 - minutesAgo) * MINUTE_MS,
    })),
  );

// The values sit on both sides of each limit: 70 to 110 is positive, 55 to 69 and 111 to 140 a
// warning.
test.each([
  [54, 'negative'],
  [55, 'warning'],
  [69, 'warning'],
  [70, 'positive'],
  [110, 'positive'],
  [111, 'warning'],
  [140, 'warning'],
  [141, 'negative'],
])('%d mg/dL at rest is %s', (value, sentiment) =>
  expect(curve([0, value])).toMatchObject({ rotation: '0deg', sentiment }),
);

// A rise of 10 in 10 minutes turns by -45deg, and 90deg is the most either way. A steep change
// also worsens the sentiment: 100 is positive at rest but a warning after the fall.
test.each([
  [
    'a slow rise',
    [
      [10, 90],
      [0, 100],
    ],
    '-45deg',
    'positive',
  ],
  [
    'a steep fall',
    [
      [10, 120],
      [0, 100],
    ],
    '90deg',
    'warning',
  ],
  [
    'a very steep rise is drawn like a steep one',
    [
      [5, 80],
      [0, 130],
    ],
    '-90deg',
    'negative',
  ],
  [
    'what was before the last quarter of an hour',
    [
      [16, 20],
      [15, 100],
      [0, 100],
    ],
    '0deg',
    'positive',
  ],
  [
    'readings of one minute',
    [
      [0.5, 60],
      [0, 100],
    ],
    '0deg',
    'positive',
  ],
] as [string, [number, number][], string, string][])('%s', (_, readings, rotation, sentiment) =>
  expect(curve(...readings)).toMatchObject({ rotation, sentiment }),
);
