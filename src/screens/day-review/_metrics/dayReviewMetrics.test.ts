/*
 * Checks how the statistics of a day become metrics: which appear, in what order, how their values
 * are written, and how the history is filled up to the day.
 */
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { sampleDayStat } from '@test/sampleDayStat';

import { buildDayMetricsFromDayStat, formatTick } from './dayReviewMetrics';

const DAY = '2026-03-10';

test('writes what was measured, in the order of the cards, and leaves out what came to nothing', () => {
  // The spike duration includes the recovery: 45 and 20 minutes make 1 hr 5 min. No spikes and 0.4
  // minutes of exercise are left out. Spikes are measured in milliseconds here, sleep in minutes.
  const day = sampleDayStat(DAY, {
    spikeDuration: 45 * MINUTE_MS,
    recoveryDuration: 20 * MINUTE_MS,
    spikeCount: 0,
    sleepDurationMinutes: 452,
    glucoseAvg: 104.6,
    glucoseCvPercent: 12.34,
    stepsSum: 10_250,
    exerciseDurationMinutes: 0.4,
  });
  expect(buildDayMetricsFromDayStat(day, [day]).map(({ name, value }) => `${name}: ${value}`)).toEqual([
    'spike_duration: 1 hr 5 min',
    'sleep_duration: 7 hr 32 min',
    'glucose_avg: 105 mg/dL',
    'glucose_variability: 12.3 %',
    'step_count: 10,250',
  ]);
  // A tick is shorter than the value: 452 minutes are a good seven and a half hours, written as 7
  // h.
  expect(formatTick('sleep_duration', 452)).toBe('7 h');
  expect(buildDayMetricsFromDayStat(null, [])).toEqual([]);
});

test('a day without statistics keeps its place in the history', () => {
  const days = ['2026-03-07', '2026-03-08', DAY].map((day, index) =>
    sampleDayStat(day, { stepsSum: 1000 * (index + 1) }),
  );
  // Three days go in and eight come out, from the 3rd to the 10th. Days before the first one and
  // the skipped 9th are null rather than 0.
  const [steps] = buildDayMetricsFromDayStat(days.at(-1) ?? null, days);
  expect(steps?.history.map(({ date, value }) => `${date.slice(-2)} ${value}`)).toEqual([
    '03 null',
    '04 null',
    '05 null',
    '06 null',
    '07 1000',
    '08 2000',
    '09 null',
    '10 3000',
  ]);
});
