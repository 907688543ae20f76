/*
 * Turns a metric's number into the text that a member reads, in two steps. The metric, and for
 * calories and energy balance also the context, decide the rounding and the unit of each piece.
 * The pieces are then joined into one string with commas between the thousands. Screens that draw
 * the pieces themselves can stop after the first step.
 */
import { useMemo } from 'react';

import { decodeEnergyBalance } from '@/data/trends/decodeEnergyBalance';
import { getDisplayDurationComponents } from '@/lib/dateHelper/durations';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { roundToDecimals } from '@/lib/roundToDecimals';

/** One piece of a value as it is shown: an hour and a half is 1 "h" and 30 "m". */
export interface ValueComponent {
  value: number;
  /**
   * Absent for plain counts such as steps.
   */
  unit?: string;
}

/** Where a value is shown. Calories are written with their unit in some places only. */
export const ValueComponentContext = {
  GENERIC_METRIC_VALUE: 'GENERIC_METRIC_VALUE',
  GENERIC_GOAL_VALUE: 'GENERIC_GOAL_VALUE',
  TODAY_HABITS_TEXT_METRIC_VALUE: 'TODAY_HABITS_TEXT_METRIC_VALUE',
  TODAY_HABITS_TEXT_GOAL_VALUE: 'TODAY_HABITS_TEXT_GOAL_VALUE',
  TRACKED_HABIT_OVERVIEW_METRIC_VALUE: 'TRACKED_HABIT_OVERVIEW_METRIC_VALUE',
  TRACKED_HABIT_OVERVIEW_GOAL_VALUE: 'TRACKED_HABIT_OVERVIEW_GOAL_VALUE',
  TRACKED_HABIT_METRIC_VALUE: 'TRACKED_HABIT_METRIC_VALUE',
  TRACKED_HABIT_GOAL_VALUE: 'TRACKED_HABIT_GOAL_VALUE',
} as const;
export type ValueComponentContext = (typeof ValueComponentContext)[keyof typeof ValueComponentContext];

interface Options {
  context: ValueComponentContext;
}

/**
 * This touches total_calories only: an energy balance keeps its unit in every context.
 */
const CALORIES_WITHOUT_UNIT = new Set<ValueComponentContext>([
  'TODAY_HABITS_TEXT_METRIC_VALUE',
  'TODAY_HABITS_TEXT_GOAL_VALUE',
  'TRACKED_HABIT_OVERVIEW_METRIC_VALUE',
]);
/**
 * In these contexts an energy balance arrives as a packed number and has to be decoded. In the
 * others it is a goal, a plain number such as -250.
 */
const MEASURED = new Set<ValueComponentContext>([
  'GENERIC_METRIC_VALUE',
  'TODAY_HABITS_TEXT_METRIC_VALUE',
  'TRACKED_HABIT_OVERVIEW_METRIC_VALUE',
  'TRACKED_HABIT_METRIC_VALUE',
]);

/** A number in the metric's unit as it is shown. The metric need not be one of a habit. */
export function getValueComponents(value: number, metric: string, { context }: Options): ValueComponent[] {
  // Halves go up, so 2.5 becomes 3 and -2.5 becomes -2. Durations and metrics with one decimal
  // start from the unrounded value instead.
  const whole = Math.round(value);
  switch (metric) {
    case 'glucose_avg':
    case 'glucose_std':
    case 'glucose_min':
    case 'glucose_max':
    case 'waking_glucose':
      return [{ value: whole, unit: 'mg/dL' }];
    case 'data_coverage':
    case 'time_in_target':
      return [{ value: whole, unit: '%' }];
    case 'spike_duration':
    case 'exercise_duration':
    case 'sleep_duration':
      // These metrics are in milliseconds already: 5,400,000 gives 1 "h" and 30 "m".
      return getDisplayDurationComponents(value);
    case 'mindful_minutes':
      // Minutes become milliseconds first, so 90 reads the same as an exercise of 5,400,000.
      return getDisplayDurationComponents(value * MINUTE_MS);
    case 'total_fiber':
    case 'total_protein':
    case 'total_saturated_fat':
    case 'net_carbs':
      return [{ value: whole, unit: 'g' }];
    case 'total_calories':
      return [CALORIES_WITHOUT_UNIT.has(context) ? { value: whole } : { value: whole, unit: 'cal' }];
    case 'energy_balance':
      return [
        { value: MEASURED.has(context) ? decodeEnergyBalance(value).energyConsumed : whole, unit: 'cal' },
      ];
    case 'water_intake':
      return [{ value: roundToDecimals(value, 1), unit: 'oz' }];
    case 'strenuous_workouts':
      return [{ value: roundToDecimals(value, 1) }];
    // Steps end up here, and so does any metric that is not named above.
    default:
      return [{ value: whole }];
  }
}

/**
 * The context is taken out of its object, as callers may build a new object at each render, which
 * would defeat the memo.
 */
export const useValueComponents = (value: number, metric: string, { context }: Options): ValueComponent[] =>
  useMemo(() => getValueComponents(value, metric, { context }), [value, metric, context]);

/**
 * The decimals are set aside first, so that only the whole part is grouped: 1234.5678 becomes
 * 1,234.5678.
 */
export const numberWithComma = (value: number): string => {
  const [whole = '', decimals] = String(value).split('.');
  // A comma goes wherever the digits that follow make up full groups of three. The \B keeps it
  // from the front of the number, also behind a minus sign: -250 stays as it is, and 2500000
  // becomes 2,500,000.
  const grouped = whole.replaceAll(/\B(?=(\d{3})+(?!\d))/g, ',');
  return decimals === undefined ? grouped : `${grouped}.${decimals}`;
};

/** "1 h 30 m". `hidesSingleUnit` leaves out the unit where there is only one piece. */
export const componentsToFlatString = (components: ValueComponent[], hidesSingleUnit = false): string =>
  components
    .map(({ value, unit }) =>
      unit && !(hidesSingleUnit && components.length === 1)
        ? `${numberWithComma(value)} ${unit}`
        : numberWithComma(value),
    )
    .join(' ');
