/*
 * Pins down how raw readings of the health stores become values: how overlapping step samples are
 * counted, which device wins, what activities are called and where a read begins. The tests call
 * the functions directly with hand-made input, and where data would be fetched a mock or a small
 * function stands in. Dates are written without a zone, so they are parsed as local time, the same
 * clock by which days begin and end.
 */
import { getActivityTypeString, toActivityName } from './activityNames';
import { filterAppleHealthRecordsByMostFrequentSource } from './appleHealthSources';
import { calculateStepsAndRecords } from './calculateStepsAndRecords';
import { getHealthData } from './getHealthData';
import { getAggregationRange, splitDateRangeIntoDays } from './healthDateRanges';

const minute = (value: number) => new Date(value * 60_000);

/** Samples are given as first minute, last minute and steps. */
test.each([
  [
    'the greater count of the same time',
    [
      [0, 10, 800],
      [0, 10, 1000],
    ],
    [1000],
    1000,
  ],
  [
    'only what lies outside an earlier sample',
    [
      [0, 10, 1000],
      [5, 15, 600],
    ],
    [1000, 300],
    1300,
  ],
  [
    'nothing within a time of rest',
    [
      [0, 10, 0],
      [2, 8, 600],
    ],
    [0],
    0,
  ],
  [
    'no rest within a walk',
    [
      [0, 10, 500],
      [2, 8, 0],
    ],
    [500],
    500,
  ],
  [
    'both of two that touch',
    [
      [0, 10, 100],
      [10, 20, 50],
    ],
    [100, 50],
    150,
  ],
  [
    'less of a third that two others cover',
    [
      [0, 10, 100],
      [5, 15, 100],
      [8, 18, 100],
    ],
    [100, 50, 24],
    174,
  ],
])('steps of several devices: counts %s', (_, spans, expected, total) => {
  const samples = spans.map(([from = 0, to = 0, quantity = 0]) => ({
    startDate: minute(from),
    endDate: minute(to),
    quantity,
  }));
  // Overlaps reduce a sample by its share of time. In the second case 600 steps in 10 minutes lie
  // half inside the first sample, which leaves 300. In the last case the third sample shares 2 of
  // its 10 minutes with the first and 7 with the second: 100 × 0.8 × 0.3 gives 24.
  const { nonOverlappingSteps, totalSteps } = calculateStepsAndRecords(samples);
  // A sample that another one fully covers is absent from the list rather than kept with 0.
  expect(nonOverlappingSteps.map(({ quantity }) => quantity)).toEqual(expected);
  expect(totalSteps).toBe(total);
});

test('of two devices with as many samples, the first to have them counts', () => {
  const sampleOf = (productType: string) => ({ startDate: new Date(), sourceRevision: { productType } });
  const samples = ['phone', 'watch', 'watch', 'phone'].map(sampleOf);
  // Both devices have two samples, but the watch reaches two at the third position and the phone
  // at the fourth, so the watch is kept.
  expect(filterAppleHealthRecordsByMostFrequentSource(samples)).toEqual([samples[1], samples[2]]);
});

test.each([
  ['mindAndBody', 'Mind And Body'],
  ['highIntensityIntervalTraining', 'HIIT'],
  ['somethingNew', 'Unknown'],
])('the activity %s is called %s', (activity, name) => expect(getActivityTypeString(activity)).toBe(name));

// Accents go from Latin letters, but the marks in the Japanese and Hindi titles are part of the
// letters and have to survive.
test.each([
  ['EVENING_WALK', 'Evening walk'],
  ['Évening Run', 'Evening run'],
  ['スノーボード', 'スノーボード'],
  ['योग', 'योग'],
])('a workout that is titled %s is called %s', (title, name) => expect(toActivityName(title)).toBe(name));

test.each([
  ['goes on after a newest row of yesterday', '2026-05-19T14:00:00', '2026-05-19T14:00:00.001'],
  ['reaches no further back than two days', '2026-05-16T14:00:00', '2026-05-18T20:00:00'],
])('an incremental read %s', async (_, newest, start) => {
  // The result is empty because only the requested range matters here.
  const getDataInRange = jest.fn(async () => []);
  await getHealthData({
    dataType: 'steps',
    defaultDate: new Date('2026-05-20T20:00:00'),
    getMostRecentByTimestamp: async () => ({ clientTime: Date.parse(newest) }),
    getDataInRange,
  });
  // The start is one millisecond after the newest row, so that row is not read twice. The end is
  // the last millisecond of the default day, not its given hour.
  expect(getDataInRange).toHaveBeenCalledWith(new Date(start), new Date('2026-05-20T23:59:59.999'));
});

test('sums begin anew with the day of the newest stored value', async () => {
  const newest = async () => ({ clientTime: Date.parse('2026-05-19T14:00:00') });
  // A sum covers a whole day, so the start goes back from 14:00 to midnight.
  const [start] = await getAggregationRange(new Date('2026-05-20T20:00:00'), false, newest);
  expect(start).toEqual(new Date('2026-05-19T00:00:00'));
});

test('a day lasts from midnight to midnight when the clock changes', () => {
  // Where clocks go back on 1 November that day has 25 hours. Adding 24 hours to its midnight
  // would give 23:00 of the same day.
  const days = splitDateRangeIntoDays(new Date('2026-10-31T23:00:00'), new Date('2026-11-02T01:00:00'));
  expect(days.map(([start]) => start)).toEqual([
    new Date('2026-10-31T00:00:00'),
    new Date('2026-11-01T00:00:00'),
    new Date('2026-11-02T00:00:00'),
  ]);
});
