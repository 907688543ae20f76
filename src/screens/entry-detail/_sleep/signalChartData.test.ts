/*
 * Pins down the plot bounds, the stability labels and the smallest inputs of the chart data,
 * without looking at the curve's path itself.
 */
import { getSignalChartData, type Signal } from './signalChartData';

/**
 * The index of a value serves as its time; the end is at least 1 so that a single reading still
 * has a time range with some width.
 */
const chartOf = (signal: Signal, ...values: number[]) =>
  getSignalChartData(
    signal,
    values.map((value, time) => ({ time, value })),
    [0, Math.max(1, values.length - 1)],
    300,
  );

// For 60 and 180 the pad is 120 * 0.12 = 14.4, so 45.6 and 194.4 are rounded outwards to 45 and
// 195.
test.each([
  ['glucose', [95, 95], { min: 62, max: 118 }, 'Stable'],
  ['glucose', [60, 180], { min: 45, max: 195 }, 'Variable'],
  ['glucose', [40, 200], { min: 40, max: 220 }, 'Variable'],
  ['glucose', [80, 100], { min: 62, max: 118 }, 'Stable'],
  ['glucose', [75, 110], { min: 62, max: 118 }, 'Moderate'],
  ['heartRate', [50, 70], { min: 40, max: 80 }, 'Stable'],
] as const)('%s of %j lies between %j and is %s', (signal, values, bounds, stabilityLabel) => {
  expect(chartOf(signal, ...values)).toMatchObject({ bounds, stats: { stabilityLabel } });
});

test('one reading is a dot without a line, and none is no chart', () => {
  expect(chartOf('glucose', 90)).toMatchObject({ linePath: null, points: [{ x: 10 }] });
  expect(chartOf('glucose')).toBeNull();
});
