/*
 * Checks how a day's macros become stacked segments, including the gaps between them, a macro with
 * no share and a day without energy.
 */
import { getMacroSegments } from './macroColumns';

/**
 * With 100, a percentage equals its height before gaps are taken off.
 */
const HEIGHT = 100;
/**
 * Each segment becomes [percentage, top, height]. The timestamp plays no part in the split, so 0
 * will do.
 */
const segmentsOf = (calories: number, protein: number, fat: number, carbs: number) =>
  getMacroSegments({ timestamp: 0, macros: { calories, protein, fat, carbs } }, HEIGHT).map(
    ({ height, percentage, top }) => [percentage, top, height],
  );

test.each([
  [
    'a usual day',
    [780, 50, 20, 100],
    [
      [26, 0, 26],
      [23, 27, 22],
      [51, 50, 50],
    ],
  ],
  [
    'a day without fat',
    [400, 50, 0, 50],
    [
      [50, 0, 50],
      [0, 51, 0],
      [50, 51, 49],
    ],
  ],
  ['a day without a meal', [0, 0, 0, 0], []],
] as const)('%s is split by energy from the top down', (_, [calories, protein, fat, carbs], segments) => {
  expect(segmentsOf(calories, protein, fat, carbs)).toEqual(segments);
});
