/*
 * Checks the three positions against worked cases: values inside and beyond the scale, open sides,
 * equal bounds and no bounds at all.
 */
import { calculateRangeVisualization } from './calculateRangeVisualization';

const WIDE = { from: 50, to: 150 };

test.each<[Parameters<typeof calculateRangeVisualization>, [value: number, start: number, end: number]]>([
  [
    [70, 100, 85, WIDE],
    [35, 20, 50],
  ],
  [
    [70, 100, 180, WIDE],
    [90.9, 14, 35],
  ],
  [
    [70, 100, 50, WIDE],
    [9.1, 27.3, 54.5],
  ],
  [
    [40, null, 35, { from: 20, to: 40 }],
    [68.2, 90.9, 100],
  ],
  [
    [null, 100, 150, { from: 100, to: 200 }],
    [54.5, 0, 9.1],
  ],
  [
    [5, 5, 5, null],
    [50, 50, 50],
  ],
  [
    [0, 5, 0, { from: 0, to: 10 }],
    [9.1, 0, 54.5],
  ],
  [
    [null, null, 3, WIDE],
    [50, 10, 90],
  ],
])('%j stands at %j', (input, expected) => {
  // The expected order is value, start, end. One decimal place means a tolerance of 0.05: a value
  // of 180 gives 130 / 143, or 90.909, which passes as 90.9.
  const { valuePosition, optimalStartPosition, optimalEndPosition } = calculateRangeVisualization(...input);
  [valuePosition, optimalStartPosition, optimalEndPosition].forEach((position, index) =>
    expect(position).toBeCloseTo(expected[index] ?? NaN, 1),
  );
});
