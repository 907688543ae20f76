/*
 * Turns the statistics of one day into the texts of its metric cards, each with a run of daily
 * values for a chart. One table pairs every metric with a reader and its formatters, and both
 * exported functions work from it: one builds the records, the other labels an axis. A reader runs
 * first on the day itself, to decide whether there is a card at all, and then on the days of the
 * history.
 */
import type { UiDayStat } from '@/data/dayStats/UiDayStat';
import { formattedDurationForMinutes } from '@/lib/dateHelper/durations';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { HOUR_MS, MINUTE_MS } from '@/lib/dateHelper/units';
import { formatNumber } from '@/lib/formatNumber';
import { roundToDecimals } from '@/lib/roundToDecimals';

export type DayReviewMetricName =
  | 'avg_meal_score'
  | 'spike_duration'
  | 'spike_count'
  | 'sleep_duration'
  | 'waking_glucose'
  | 'glucose_avg'
  | 'glucose_variability'
  | 'time_in_target'
  | 'step_count'
  | 'exercise_duration';

type Value = number | null;

interface MetricSource {
  read: (day: UiDayStat) => Value;
  /** On the card. */
  format: (value: number) => string;
  /** On the axis of its chart, where there is less room. */
  formatTick?: (value: number) => string;
}

const whole = (value: number) => String(Math.round(value));
const inTenths = (value: number) => String(roundToDecimals(value, 1));
const glucose = { format: (value: number) => `${whole(value)} mg/dL`, formatTick: whole };
/**
 * For values that are already in minutes. A tick drops the rest of the hour: 450 becomes "7 h".
 */
const minutes = {
  format: (value: number) => formattedDurationForMinutes(value),
  formatTick: (value: number) => `${Math.floor(value / 60)} h`,
};

/** In the order in which the cards stand. */
const METRICS: Readonly<Record<DayReviewMetricName, MetricSource>> = {
  avg_meal_score: { read: (day) => day.mealScoreAvg, format: inTenths },
  spike_duration: {
    // A missing part counts as 0, so a known day without spikes gives 0 in the history, while an
    // unknown day gives null.
    read: ({ recoveryDuration, spikeDuration }) => (spikeDuration ?? 0) + (recoveryDuration ?? 0),
    // Spike times are in milliseconds but the formatter takes minutes: 5,400,000 becomes 90.
    format: (value) => formattedDurationForMinutes(Math.floor(value / MINUTE_MS)),
    formatTick: (value) => `${Math.floor(value / HOUR_MS)} h`,
  },
  spike_count: { read: (day) => day.spikeCount, format: whole },
  sleep_duration: { read: (day) => day.sleepDurationMinutes, ...minutes },
  waking_glucose: { read: (day) => day.wakingGlucoseAvg, ...glucose },
  glucose_avg: { read: (day) => day.glucoseAvg, ...glucose },
  glucose_variability: {
    read: (day) => day.glucoseCvPercent,
    format: (value) => `${inTenths(value)} %`,
    formatTick: whole,
  },
  time_in_target: {
    read: (day) => day.percentTimeInTarget,
    format: (value) => `${whole(value)} %`,
    formatTick: whole,
  },
  step_count: { read: (day) => day.stepsSum, format: (value) => formatNumber(value) },
  exercise_duration: { read: (day) => day.exerciseDurationMinutes, ...minutes },
};

interface DayOfMetric {
  /** "yyyy-MM-dd" */
  date: string;
  /** Null where nothing was measured. */
  value: Value;
}

export interface DayMetricRecord {
  name: DayReviewMetricName;
  value: string;
  /** The week before the day, and the day itself. */
  history: DayOfMetric[];
  /** Of the day, in mg/dL. */
  lowestGlucose: Value;
}

const DAYS = 8;

export const formatTick = (name: DayReviewMetricName, value: number): string => {
  // A metric without a short form uses the text of its card on the axis, too.
  const { format, formatTick: short = format } = METRICS[name];
  return short(value);
};

/** What was measured on a day. What came to nothing is left out. */
export function buildDayMetricsFromDayStat(
  dayStat: UiDayStat | null,
  history: readonly UiDayStat[],
): DayMetricRecord[] {
  if (!dayStat) return [];
  // The offsets run from 0 + 1 - 8 = -7 to 7 + 1 - 8 = 0, so the dates ascend and the day itself
  // stands last. getRecommendation relies on that position.
  const dates = Array.from({ length: DAYS }, (_, index) =>
    shiftClientDate(dayStat.clientDateStr, index + 1 - DAYS),
  );
  // Looked up by date, so the list may have gaps or any order. The day itself is looked up here as
  // well: if the list lacks it, its last value is null.
  const known = new Map(history.map((day) => [day.clientDateStr, day]));
  return (Object.keys(METRICS) as DayReviewMetricName[]).flatMap((name) => {
    const { format, read } = METRICS[name];
    const value = read(dayStat);
    // Null, zero and negative values get no text, so a day with 0 spikes has no card for them.
    const text = value && value > 0 ? format(value) : '';
    // Less than a minute has no text.
    if (!text) return [];
    return {
      name,
      value: text,
      history: dates.map((date) => {
        const day = known.get(date);
        return { date, value: day ? read(day) : null };
      }),
      lowestGlucose: dayStat.glucoseMin,
    };
  });
}
