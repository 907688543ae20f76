/*
 * Checks the bounds of the chart, which results become points, their status and the room at both
 * ends of the time axis.
 */
import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';

import { getBiomarkerChartData, getTimeDomain } from './getBiomarkerChartData';

const DAY_MS = 86_400_000;
/**
 * The value is also the day of January, so larger values are later. A value of 50 rolls over to
 * February 19.
 */
const result = (
  value: number,
  [labLowerBound, labUpperBound]: (number | null)[] = [],
  presentationRange: EnrichedBiomarkerResult['definition']['presentationRange'] = null,
  year = 2026,
): EnrichedBiomarkerResult => ({
  id: `${value}`,
  type: 'any',
  value,
  unit: '',
  visitId: '',
  timestamp: new Date(year, 0, value).toISOString(),
  labLowerBound: labLowerBound ?? null,
  labUpperBound: labUpperBound ?? null,
  labQualitative: null,
  metadata: null,
  status: null,
  visitTypeLabel: null,
  displayName: '',
  hasNumericValue: true,
  definition: {
    key: 'any',
    name: '',
    description: '',
    categories: [],
    optional: false,
    presentationRange,
    referenceRange: null,
  },
});

test('the chart leaves room around the values, the lab range and the usual range', () => {
  const boundsOf = (...results: EnrichedBiomarkerResult[]) => {
    const [latest] = results;
    // The expected arrays follow the order of the properties: chart minimum, chart maximum, range
    // minimum, range maximum.
    return latest && Object.values(getBiomarkerChartData(latest, results).chartBounds);
  };
  // A single 5 is widened by a tenth to 4.5 and 5.5, and only the chart maximum is rounded up, to
  // 6.
  expect(boundsOf(result(5))).toEqual([4.5, 6, 4.5, 5.5]);
  // The numbers run from 30 to 100, so the margin is 7. It is added only below, where a value is
  // the lowest number.
  expect(boundsOf(result(30, [40, 100]), result(50))).toEqual([23, 100, 40, 100]);
  // The upper end of the presentation range is kept at 5.5 without rounding.
  expect(boundsOf(result(3, [null, 5], { from: 0, to: 5.5 }))).toEqual([0, 5.5, 0, 5]);
});

test('a result without a real date or in another unit is left out', () => {
  const latest = result(5);
  const inOtherUnit = { ...result(9), unit: 'mmol/L' };
  const { historicalData } = getBiomarkerChartData(latest, [latest, result(7, [], null, 1990), inOtherUnit]);
  expect(historicalData.map(({ value }) => value)).toEqual([5]);
});

test('a result that no lab has given a range to is drawn as neither in nor out of it', () => {
  const results = [result(5), { ...result(6), isInRange: false }];
  const { historicalData } = getBiomarkerChartData(result(5), results);
  expect(historicalData.map(({ status }) => status)).toEqual(['noRange', 'outOfRange']);
});

// A tenth of the span on each side, but at least a week: 200 days give 20, while 10 days would
// give only 1.
test.each([
  [[0], 7],
  [[0, 10], 7],
  [[0, 200], 20],
])('points at the days %j have %i days of room on each side', (days, room) => {
  const points = days.map((day) => ({ date: day * DAY_MS, value: 1, status: 'inRange' as const }));
  expect(getTimeDomain(points)).toEqual([-room * DAY_MS, ((days.at(-1) ?? 0) + room) * DAY_MS]);
});
