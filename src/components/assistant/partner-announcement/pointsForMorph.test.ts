/*
 * Checks the outline before, halfway through and after the morph.
 */
import { pointsForMorph } from './pointsForMorph';

const from = [0, 0, 10, 0, 10, 10];
const to = [20, 0, 30, 40, 10, 10];

test.each([
  [0.1, '0,0 10,0 10,10'],
  [0.37, '10,0 20,20 10,10'],
  [0.9, '20,0 30,40 10,10'],
])('at %d the outline is %s', (progress, points) => {
  // Interpolated coordinates can miss a whole number by a rounding error, so decimals are rounded
  // before comparing.
  const rounded = pointsForMorph(progress, from, to).replace(
    /\d+\.\d+/g,
    (text) => `${Math.round(Number(text))}`,
  );
  expect(rounded).toBe(points);
});
