/*
 * Checks the words for daily averages, with the bounds at 2.5 and 3.
 */
import { displayableMenstrualFlow } from './displayableMenstrualFlow';

test.each([
  [0, 'None'],
  [1.4, 'Light'],
  [2.5, 'Heavy'],
  [3, 'Heavy'],
  [3.2, 'Unspecified'],
])('a day of %s on average is "%s"', (average, expected) =>
  expect(displayableMenstrualFlow(average)).toBe(expected),
);
