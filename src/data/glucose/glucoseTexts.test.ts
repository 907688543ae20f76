/*
 * Checks the texts and axis levels at their edges.
 */
import { calculateYAxisValuesToShow } from './calculateYAxisValuesToShow';
import { formatGlucoseToDisplay } from './glucoseTexts';

// The limit is compared before rounding, so 249.6 reads "250" without the sign.
test.each([
  [249.6, true, '250'],
  [250, true, '≥250'],
  [312, false, '312'],
  [0, true, '-'],
])('%d mg/dL, bounded %s, reads %s', (value, boundValues, text) => {
  expect(formatGlucoseToDisplay({ maxDisplayValue: 250, value, boundValues })).toBe(text);
});

// Values are held within 70 to 250 first: -1 counts as 70, which puts the middle level at (70 +
// 170) / 2 = 120.
test.each([
  ['without readings', [], [70, 160, 250]],
  ['usual', [80, 180], [80, 130, 180]],
  ['close together', [100, 110], [100, 110]],
  ['all above', [260, 300], [250, 250]],
  ['with filler points', [-1, 170], [70, 120, 170]],
])('levels of the axis: %s', (_name, values, levels) => {
  const metrics = values.map((value) => ({ value }));
  expect(calculateYAxisValuesToShow({ metrics, minValue: 70, maxValue: 250 })).toEqual(levels);
});
