/*
 * Tests the steps that turn readings, zones, sleep, anomalies and states into what a glucose chart
 * draws. Most cases write clock times of one fixed day through small builders, while the clock
 * stands at noon of the following day, so a series counts as past unless a test moves the clock
 * back. Readings go through formatting and interpolation, either directly or by way of
 * getChartMetrics. The other tests cover the placing of entries, the joining of spikes and the
 * text of the tooltip.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';

import type { UiEntry } from '@/data/entries/UiEntry';
import type { UiZone } from '@/data/zones/UiZone';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { atTime } from '@test/atTime';

import { formatEntries } from './ChartEntry';
import type { ChartGlucosePoint } from './ChartGlucosePoint';
import { formatGlucoseMetricsV2 } from './formatGlucoseMetricsV2';
import { getChartEntries } from './getChartEntries';
import { getChartMetrics } from './getChartMetrics';
import { getChartSpikeStates } from './getChartSpikeStates';
import { glucoseDisplayValue } from './glucoseDisplayValue';
import { interpolateGlucoseTimeseriesV2 } from './interpolateGlucoseTimeseriesV2';
import type { UiGlucoseState } from './UiGlucoseState';

/**
 * The string carries no offset and is therefore read as local time, which the test of clock
 * changes relies on.
 */
const at = (time: string, day = '2025-06-17') => new Date(`${day}T${time}`).getTime();
/**
 * Keys such as "10:00" are not integer-like, so they keep the order in which they are written;
 * write them oldest first.
 */
const readings = (values: Record<string, number>, kind = 'timeseries') =>
  Object.entries(values).map(([time, value]) => ({ time: at(time), value, kind }));
const seriesOf = (values: Record<string, number>, until: string, kind?: string) =>
  getChartMetrics([at('10:00'), at(until)], readings(values, kind), [], []);
const shown = (points: ChartGlucosePoint[]) => points.filter(({ hideValue }) => !hideValue);

beforeEach(() => atTime('2025-06-18T12:00'));

test('draws a value a minute, then hidden points, which are pending today', () => {
  const past = seriesOf({ '10:00': 100, '10:05': 110 }, '10:10');
  // Ten minutes make eleven points, as both ends count. The value rises by 2 a minute up to 10:05,
  // and after that the last one is carried on but hidden.
  expect(past.map(({ value }) => value)).toEqual([100, 102, 104, 106, 108, 110, 110, 110, 110, 110, 110]);
  expect(past.map(({ hideValue }) => hideValue).lastIndexOf(false)).toBe(5);
  expect(past.some(({ pending }) => pending)).toBe(false);
  // The clock now stands on the day of the readings, so the minutes after the last one are
  // pending, from index 6, which is 10:06.
  atTime('2025-06-17T12:00');
  const today = seriesOf({ '10:00': 100, '10:05': 110 }, '10:10');
  expect(today.map(({ pending }) => pending).indexOf(true)).toBe(6);
});

// The number is that of the visible points. Half an hour is still bridged, which gives 31 with
// both ends, while 45 minutes are not. The key "10:00:00" names the same moment as "10:00" without
// overwriting it in the object.
test.each([
  ['a gap over half an hour', { '10:00': 100, '10:45': 130 }, 'timeseries', 1],
  ['half an hour', { '10:00': 100, '10:30': 130 }, 'timeseries', 31],
  ['readings that stand alone', { '10:00': 100, '10:15': 130 }, 'timeseries_stelo', 2],
  ['two readings at one time', { '10:00': 100, '10:00:00': 104, '10:05': 110 }, 'timeseries', 6],
])('%s', (_name, values, kind, count) => {
  const last = Object.keys(values).at(-1) ?? '';
  expect(shown(seriesOf(values, last, kind))).toHaveLength(count);
});

test.each(['2025-03-09', '2025-11-02'])('ends with its day when the clock changes: %s', (day) => {
  const [start, end] = [startOfDay(at('12:00', day)).getTime(), endOfDay(at('12:00', day)).getTime()];
  const list = [{ time: at('00:00', day), value: 100, kind: 'timeseries' }];
  // Steps by elapsed time and not by the clock, so the number of readings follows the true length
  // of the day: 92 in a day of 23 hours, 100 in one of 25.
  for (let time = start + 15 * MINUTE_MS; time <= end; time += 15 * MINUTE_MS)
    list.push({ time, value: time === at('12:00', day) ? 140 : 100, kind: 'timeseries' });
  const options = { maxLimit: end, stepSizeInMinutes: 15 };
  const points = interpolateGlucoseTimeseriesV2(formatGlucoseMetricsV2(list), [start, end], options);
  expect(points.at(-1)?.time).toEqual(new Date(at('23:45', day)));
  // Points laid out by a fixed day of 24 hours would show the value of noon an hour off.
  expect(points.find(({ value }) => value === 140)?.time.getHours()).toBe(12);
});

test('marks exactly the ignored minutes; a stretch without an end changes nothing', () => {
  const range = (startTime: number, endTime: number | null) => ({ id: '', type: '', startTime, endTime });
  const points = getChartMetrics(
    [at('10:00'), at('10:10')],
    readings({ '10:00': 100, '10:05': 110 }),
    [],
    [range(at('10:02'), at('10:03')), range(at('10:00'), null)],
  );
  const ignored = points.filter(({ type }) => type === 'ignored_glucose');
  // Both ends of an ignored range count. The range without an end begins at the first point, so if
  // it were taken as endless, all the points would be ignored.
  expect(ignored.map(({ timestamp }) => timestamp)).toEqual([at('10:02'), at('10:03')]);
});

const entry = (id: string, type: string, time: string, more: Partial<UiEntry> = {}): UiEntry => ({
  id,
  type,
  timestamp: at(time),
  endTimestamp: null,
  state: 'active',
  machineState: 'COMPLETE',
  imageKey: null,
  isExcludedFromZone: false,
  isExcludedFromGlucoseStats: false,
  aiDetectionMealDescription: null,
  ...more,
});

test('places each item on the line', () => {
  const items = ['10:07', '10:05', '10:02', '09:50'].map((time) => entry(time, 'NOTE', time));
  const placed = formatEntries(
    [...items, entry('review', 'DAY_REVIEW', '10:08')],
    readings({ '10:00': 100, '10:05': 110 }),
  );
  // The items go in latest first and come out by time. 10:02 gets the mean of 100 and 110, 09:50
  // the first reading, and 10:07 the last. 10:05 is neither after the last reading nor before a
  // later one, so it gets the fixed 85.
  expect(placed.map(({ id, y }) => [id, y])).toEqual([
    ['09:50', 100],
    ['10:02', 105],
    ['10:05', 85],
    ['10:07', 110],
    ['review', 0],
  ]);
});

test('shows a night at both its ends, and an anomaly only far from any meal', () => {
  const meal = entry('meal', 'FOOD', '10:00');
  const zone: UiZone = {
    id: 'zone',
    userId: null,
    range: [at('10:00'), at('12:00')],
    stats: {},
    entries: [meal],
  };
  const night = entry('night', 'SLEEP', '01:00', { endTimestamp: at('07:00') });
  const early = entry('early', 'SLEEP', '00:10', { endTimestamp: at('00:30') });
  const anomalies = ['10:14', '10:15'].map((time) => ({ id: time, startTime: at(time), type: '' }));
  const entries = getChartEntries(
    [at('00:30'), at('12:00')],
    [],
    [night, early],
    anomalies,
    [zone],
    null,
    [],
    [],
  );
  // The early night begins before the range and drops out, but its waking at 00:30 lies on the
  // edge and stays. The anomaly 14 minutes after the meal is left out, the one at 15 minutes is
  // kept.
  expect(entries.map(({ id }) => id)).toEqual(['early-WAKE', 'night', 'night-WAKE', 'meal', '10:15']);
});

test('joins a spike with its recovery', () => {
  const state = (
    type: string,
    from: string,
    to: string,
    peak: number,
    previousState = '',
  ): UiGlucoseState => ({
    id: type,
    type,
    startTime: at(from),
    endTime: at(to),
    unroundedStartTime: at(from),
    unroundedEndTime: at(to),
    peak: { time: at(from), value: peak, kind: 'directRead' },
    bottom: null,
    previousState,
    threshold: 0,
    baseline: 101,
  });
  const spike = state('spike', '10:00', '11:00', 182);
  const end = (previousState: string) =>
    getChartSpikeStates([spike, state('recovery', '11:00', '12:00', 150, previousState)]);
  // Start and end each move outwards by five minutes, and the higher peak of the two states
  // counts: 182 - 101 = 81.
  expect(end('spike')).toMatchObject([
    { key: 'spike', startTime: at('09:55'), endTime: at('12:05'), peak: { value: 182, delta: 81 } },
  ]);
  // A recovery from another state is not joined, so the spike ends with its own end plus the
  // margin.
  expect(end('crash')).toMatchObject([{ endTime: at('11:05'), peak: { delta: 81 } }]);
});

// The sign depends on the value before rounding: 249.6 reads 250 without one, as it lies below the
// limit, while 250 itself has reached it.
test.each([
  [249.6, false, '250'],
  [250, false, '≥250'],
  [70, false, '≤70'],
  [70.4, false, '70'],
  [100, true, '—'],
])('the tooltip of %d, pending %s, reads %s', (value, pending, text) => {
  expect(glucoseDisplayValue({ value, pending, hideValue: false }, 70, 250)).toBe(text);
});
