import type { TrendMetric } from '@/data/gql/enums';
import { decodeEnergyBalance } from '@/data/trends/decodeEnergyBalance';
import { getTimePartsFromMinutes } from '@/lib/dateHelper/durations';
import { formatNumber } from '@/lib/formatNumber';
import { plural } from '@/lib/plural';

const AXIS_VALUES = 3;
const HOUR = 60;
const TIME_STEPS = [15, 30, HOUR, 2 * HOUR, 3 * HOUR, 4 * HOUR, 6 * HOUR];

/** One number of a metric as it is read: an hour and five minutes are two of them. */
export interface MetricValue {
  value: number;
  displayValue: string;
  unit: string | null;
  /** The text colour of the unit, where it tells the parts apart. */
  color?: 'accent' | 'negative';
}

/** Where a value is written. */
export const MetricValueContext = {
  GENERIC: 'GENERIC',
  TREND_CHART_AXIS_LABEL: 'TREND_CHART_AXIS_LABEL',
} as const;
export type MetricValueContext = (typeof MetricValueContext)[keyof typeof MetricValueContext];

const whole = (value: number, unit: string, color?: MetricValue['color']): MetricValue => ({
  value,
  displayValue: formatNumber(value),
  unit,
  color,
});

function getMinutesValues(minutes: number, context: MetricValueContext): MetricValue[] {
  const parts = getTimePartsFromMinutes(minutes);
  if (context === MetricValueContext.TREND_CHART_AXIS_LABEL) {
    // A label has room for one text, which has to tell hours from minutes.
    const texts = [parts.hours && `${parts.hours}h`, (parts.minutes || !parts.hours) && `${parts.minutes}m`];
    return [{ value: minutes, displayValue: texts.filter(Boolean).join(' '), unit: null }];
  }
  if (!parts.hours) return [whole(parts.minutes, plural(parts.minutes, 'min'))];
  return [whole(parts.hours, 'h'), whole(parts.minutes, 'm')];
}

function getEnergyBalanceValues(value: number, context: MetricValueContext): MetricValue[] {
  if (context === MetricValueContext.TREND_CHART_AXIS_LABEL) return [whole(value, 'cal')];
  const { energyBurned, energyConsumed } = decodeEnergyBalance(value);
  return [whole(energyConsumed, 'cal in', 'accent'), whole(energyBurned, 'cal out', 'negative')];
}

const OWN_VALUES: Partial<
  Record<TrendMetric, (value: number, context: MetricValueContext) => MetricValue[]>
> = {
  SLEEP_DURATION: getMinutesValues,
  EXERCISE_DURATION: getMinutesValues,
  SPIKE_DURATION: getMinutesValues,
  MINDFUL_MINUTES: getMinutesValues,
  ENERGY_BALANCE: getEnergyBalanceValues,
};

/** The levels to name beside a chart. Hours and half hours are easier to read than round numbers of minutes. */
export function getAxisValues(
  metric: TrendMetric,
  y: { domain(): number[]; ticks(count: number): number[] },
) {
  const values = y.ticks(AXIS_VALUES).filter((value) => value > 0);
  const highest = Math.max(...y.domain());
  const step = TIME_STEPS.find((minutes) => highest / minutes <= AXIS_VALUES + 1);
  if (OWN_VALUES[metric] !== getMinutesValues || !step || highest < HOUR) return values;
  return Array.from({ length: Math.floor(highest / step) }, (_, index) => (index + 1) * step);
}

/** Where a whole number would hide what matters. */
const DECIMALS: Partial<Record<TrendMetric, number>> = {
  BASAL_BODY_TEMPERATURE_AVG: 1,
  GLUCOSE_STD: 1,
  MEAL_SCORE_AVG: 1,
  SPIKE_COUNT: 1,
  WEIGHT_AVG: 1,
};

interface Written {
  metric: TrendMetric;
  value: number;
  /** As the backend names it. */
  unit?: string | null;
  context: MetricValueContext;
}

/** The parts of a value, to stand side by side. */
export function getMetricValues({ metric, value, unit, context }: Written): MetricValue[] {
  const own = OWN_VALUES[metric];
  if (own) return own(value, context);
  return [{ value, displayValue: formatNumber(value, DECIMALS[metric]), unit: unit || null }];
}

/** A value as one text, such as "1 h 5 m". */
export const writeMetricValue = (value: Omit<Written, 'context'>): string =>
  getMetricValues({ ...value, context: 'GENERIC' })
    .map(({ displayValue, unit }) => `${displayValue} ${unit ?? ''}`.trim())
    .join(' ');
