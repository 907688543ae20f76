/*
 * Tests the chart data from raw responses through to the drawn points: times counted from each
 * response's start, the value range, and the thinning to one point a minute.
 */
import { getDrawnPoints } from './getDrawnPoints';
import { prepareZonesData } from './usePrepareZonesDataForComparison';

const MINUTE = 60_000;
const at = (minutes: number, value: number) => ({ time: 1_766_000_000_000 + minutes * MINUTE, value });

test('every response starts at minute 0, and the levels hold all of them', () => {
  // The half minute in 5.5 is dropped, not rounded up, which is why minute 5 is expected below.
  const breakfast = [at(0, 90), at(5.5, 130), at(130, 172)];
  const lunch = [at(3000, 84), at(3005, 101)];
  const result = { compareZones: { values: [breakfast, lunch], relativeValues: [[], []] } };
  const { endY, formattedMetrics, startY } = prepareZonesData('absolute', result);
  expect(formattedMetrics.map((series) => series.map(({ time }) => time))).toEqual([
    [0, 5, 130],
    [0, 5],
  ]);
  // The lowest value is 84 and the highest 172; the margin of 10 makes them 74 and 182.
  expect([startY, endY]).toEqual([74, 182]);
  // Without points the range falls back to 0 and 180 before the margin.
  expect(prepareZonesData('relative', result)).toMatchObject({ startY: -10, endY: 190 });
});

test('of two points in a minute the later is drawn, and none after the end', () => {
  const points = [
    { time: 0, value: 90 },
    { time: 5, value: 95.126 },
    { time: 5, value: 96.126 },
    { time: 120, value: 100 },
    { time: 130, value: 101 },
  ];
  expect(getDrawnPoints(points, 120)).toEqual([
    { time: 0, value: 90 },
    { time: 5, value: 96.13 },
    { time: 120, value: 100 },
  ]);
});
