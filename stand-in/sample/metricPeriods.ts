/*
 * Condenses the metrics of single days into the points of a period. The range is cut into
 * stretches of equal length, the days of each stretch are turned into values with a weight in
 * hours, and these are averaged into one number. Stretches without data keep their point, with
 * null as its value.
 */
import type { MetricDataPoint, MetricPeriod, TrendMetric } from '../types';
import { addDays, daysBetween } from './calendar';
import { type MetricsOfDay, withoutBinaryError } from './dayMetrics';

/**
 * These weigh a day by its hours of glucose, not by its hours of data in general.
 */
const GLUCOSE_METRICS = new Set<TrendMetric>([
  'GLUCOSE_AVG',
  'GLUCOSE_STD',
  'MEAL_SCORE_AVG',
  'SPIKE_COUNT',
  'SPIKE_DURATION',
  'STABILITY_SCORE_AVG',
  'WAKING_GLUCOSE_AVG',
]);
/** Once a day, so that a day counts as a whole as soon as it has a value. */
const MEASURED_ONCE = new Set<TrendMetric>(['WEIGHT_AVG', 'BASAL_BODY_TEMPERATURE_AVG']);
/**
 * Energy balance packs two numbers into one: 2,100 eaten and 2,300 burned make 210,002,300. The
 * burned part has to stay below this unit, or it would spill into the eaten part.
 */
const CONSUMED_UNIT = 100_000;

interface Weighed {
  value: number;
  hours: number;
}

/** The average, in which a day counts by its hours with data. */
function weigh(values: Weighed[]): number | null {
  // 80 over 24 hours and 100 over 12 give (1,920 + 1,200) / 36, about 86.7. Without any hours the
  // result is null, which avoids a division by zero.
  const hours = values.reduce((sum, value) => sum + value.hours, 0);
  return hours ? values.reduce((sum, value) => sum + value.value * value.hours, 0) / hours : null;
}

/** Of one metric, which may hold two numbers in one. */
export function averageOf(metric: TrendMetric, values: Weighed[]): number | null {
  if (metric !== 'ENERGY_BALANCE') {
    const average = weigh(values);
    return average === null ? null : withoutBinaryError(average);
  }
  // The parts are averaged apart, since the mean of packed numbers mixes them: 1 and 2 eaten would
  // average to 150,000, which reads as 1 eaten and 50,000 burned.
  const part = (take: (value: number) => number) =>
    weigh(values.map(({ value, hours }) => ({ value: take(value), hours })));
  const eaten = part((value) => Math.floor(value / CONSUMED_UNIT));
  const burned = part((value) => value % CONSUMED_UNIT);
  return eaten === null || burned === null ? null : Math.round(eaten) * CONSUMED_UNIT + Math.round(burned);
}

export function valuesOf(metric: TrendMetric, days: MetricsOfDay[]): Weighed[] {
  return days.flatMap(({ values, hours, hoursOfGlucose }) => {
    const value = values[metric];
    // A day without a value is left out and does not count as zero.
    if (typeof value !== 'number') return [];
    if (MEASURED_ONCE.has(metric)) return [{ value, hours: 24 }];
    return [{ value, hours: GLUCOSE_METRICS.has(metric) ? hoursOfGlucose : hours }];
  });
}

type Days = (from: string, to: string) => MetricsOfDay[];

function point(metric: TrendMetric, days: Days, startDate: string, endDate: string): MetricDataPoint {
  const values = valuesOf(metric, days(startDate, endDate));
  return {
    startDate,
    endDate,
    value: averageOf(metric, values),
    hoursOfData: Math.round(values.reduce((sum, { hours }) => sum + hours, 0) * 10) / 10,
    numDataPointsAggregated: values.length,
  };
}

/** The points of a period, each for so many days. */
export function periodOf(
  metric: TrendMetric,
  days: Days,
  { startDate, endDate }: { startDate: string; endDate: string },
  aggregationDays: number,
): Omit<MetricPeriod, '__typename'> {
  // Ten dates in steps of four start points on the first, fifth and ninth. The last would run to
  // the twelfth, so its end is cut to `endDate`.
  const starts = daysBetween(startDate, endDate).filter((_, index) => index % aggregationDays === 0);
  const values = starts.map((start) => {
    const end = addDays(start, aggregationDays - 1);
    return point(metric, days, start, end < endDate ? end : endDate);
  });
  return { startDate, endDate, values };
}
