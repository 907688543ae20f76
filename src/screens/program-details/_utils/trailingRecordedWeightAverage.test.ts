/*
 * Checks mean and day count together, since a wrong window can still give a plausible mean.
 */
import { trailingRecordedWeightAverage } from './trailingRecordedWeightAverage';

const at = (date: string, value: number) => ({ date, value });

// In the leap week 29 February counts, so seven days back from 3 March begin on the 26th and the
// 300 stays out.
test.each([
  ['no weigh-in', [], undefined],
  ['a leap week', [at('2024-03-03', 180), at('2024-02-26', 184), at('2024-02-25', 300)], [182, 2]],
  ['two of one day', [at('2024-03-03T09:00', 180), at('2024-03-03T07:00', 190)], [180, 1]],
  [
    'what is no weight',
    [at('2024-03-03', 0), at('2024-03-02', NaN), at('soon', 9), at('2024-03-01', 181)],
    [181, 1],
  ],
] as const)('%s', (_, measurements, expected) => {
  const average = trailingRecordedWeightAverage(measurements);
  expect(average && [average.value, average.count]).toEqual(expected);
});
